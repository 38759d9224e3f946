const lastRuns = new Map<string, Promise<unknown>>();

/**
 * Runs a list's reads and writes one after another: a write replaces the whole list, so none may overtake another. The
 * queue outlives the screen, so that a list opened again waits for what was still being saved.
 */
export function runInSequence<Result>(listId: string, task: () => Promise<Result>) {
  // Without the last run's result, which a task with a parameter of its own would take for it.
  const start = () => task();
  const run = (lastRuns.get(listId) ?? Promise.resolve()).then(start, start);
  lastRuns.set(listId, run);
  const forget = () => lastRuns.get(listId) === run && lastRuns.delete(listId);
  run.then(forget, forget);
  return run;
}
