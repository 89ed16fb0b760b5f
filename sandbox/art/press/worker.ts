/** A process that helps `share`: it does one job after the other, until there are no more. */
process.on('message', async ({ module, task, of }: { module: string; task: string; of: unknown }) =>
  process.send!(await (await import(module))[task](of)),
)
