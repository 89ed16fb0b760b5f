/** Answers the same thing each time; it is made when it is first needed. */
export function single<T>(make: () => T): () => T {
  let made: T | undefined
  return () => (made ??= make())
}
