/** What the client uses, and browsers of phones from 2021 and 2022 lack. */

type Test = (value: unknown, i: number, all: unknown[]) => unknown
function findLastIndex(this: unknown[], test: Test): number {
  for (let i = this.length - 1; i >= 0; i--) if (test(this[i], i, this)) return i
  return -1
}
const ofLists = {
  // A negative index counts from the end: in a list of three, at(-1) reads index 2. An index
  // beyond either end gives undefined.
  at(this: unknown[], index: number) {
    return this[index < 0 ? this.length + index : index]
  },
  findLastIndex,
  findLast(this: unknown[], test: Test) {
    // Without a match the index is -1, which holds no element, so the result is undefined.
    return this[findLastIndex.call(this, test)]
  },
  toSorted(this: unknown[], compare?: (a: unknown, b: unknown) => number) {
    return [...this].sort(compare)
  },
  toReversed(this: unknown[]) {
    return [...this].reverse()
  },
  with(this: unknown[], index: number, value: unknown) {
    return Object.assign([...this], { [index]: value })
  },
}
// A method that the browser already has stays. Defined this way the names are not enumerable, so a
// for...in over an array does not list them.
for (const [name, value] of Object.entries(ofLists)) if (!(name in Array.prototype)) Object.defineProperty(Array.prototype, name, { value })

Object.hasOwn ??= (of, key) => Object.getOwnPropertyDescriptor(of, key) !== undefined
AbortSignal.timeout ??= ms => {
  const abort = new AbortController()
  setTimeout(() => abort.abort(), ms)
  return abort.signal
}
