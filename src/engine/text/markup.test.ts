/*
 * Checks that the markup helpers and parseHtml undo each other, and that whatever is not
 * understood comes out as the text it was.
 */
import { expect, test } from 'vitest'
import { colorHtml, escapeHtml, linkHtml, parseHtml } from './markup'

test('colours, links and breaks are markup, everything else is text', () => {
  // Holds quotes, tags and an entity, so a payload survives only if escaping and parsing match
  // exactly.
  const hostile = '<b onclick="x()">&lt;</b><a href="">"\'</span><br>{}',
    red = '#ff0000',
    green = '#00ff00'
  // Neighbouring stretches of one look join into one run; a closed inner span returns to the outer
  // colour.
  const cases: [string, object[]][] = [
    [
      colorHtml(`a${colorHtml('b', red)}c`, green),
      [
        { text: 'a', color: green },
        { text: 'b', color: red },
        { text: 'c', color: green },
      ],
    ],
    ['1<br>2&nbsp;&amp;', [{ text: '1\n2\u00a0&' }]],
    [linkHtml(colorHtml('x', red), hostile), [{ text: 'x', color: red, link: hostile }]],
    [colorHtml(escapeHtml(hostile), '"><br>'), [{ text: hostile }]],
    ['a < b <3 <林> <b>c</b> </i><!-- d --> <br', [{ text: 'a < b <3 <林> <b>c</b> </i><!-- d --> <br' }]],
    [`<span style="color:${red}">open`, [{ text: 'open', color: red }]],
    ['<span style="color:#12345">odd', [{ text: 'odd' }]],
    ['cut off <a ', [{ text: 'cut off <a ' }]],
  ]
  // The markup stands in the comparison so that a failure names its case; toEqual takes an
  // undefined colour as absent.
  for (const [html, runs] of cases) expect([html, parseHtml(html)]).toEqual([html, runs])
})
