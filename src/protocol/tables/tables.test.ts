import { expect, test } from 'vitest'
import { tables } from '.'

test('there are 322 tables, each with a name of its own', () => {
  expect(new Set(Object.values(tables).map(({ name }) => name)).size).toBe(322)
})
