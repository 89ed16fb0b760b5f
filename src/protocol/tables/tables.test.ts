/*
 * Fails when two entries of `tables` share a name, and lists the repeats.
 */
import { expect, test } from 'vitest'
import { tables } from '.'

test('each table has a name of its own', () => {
  const names = Object.values(tables).map(({ name }) => name)
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([])
})
