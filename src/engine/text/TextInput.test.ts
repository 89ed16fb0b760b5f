/*
 * Checks what TextInput lets through, calling enter directly so that no page field is needed.
 */
import { expect, test } from 'vitest'
import { TextInput } from '..'

test('what may be typed', () => {
  // Filtering comes before the limit: "a1-2 345" becomes "12345", then "123". A surrogate pair
  // counts as one character.
  const cases: [object, string, string][] = [
    [{}, '林 a1', '林 a1'],
    [{ maxChars: 3 }, '𠮷祥如意', '𠮷祥如'],
    [{ restrict: '0123456789', maxChars: 3 }, 'a1-2 345', '123'],
    [{ restrict: '0-9' }, '1-2', '12'],
  ]
  for (const [props, typed, text] of cases) {
    const input = new TextInput().apply(props),
      heard: string[] = []
    input.on('input', null, () => heard.push(input.text))
    input.enter(typed)
    // Text that is already there raises no second event.
    input.enter(text)
    expect([input.text, heard]).toEqual([text, [text]])
  }
})
