const turns = new Map<string, Promise<unknown>>();

/**
 * Runs a list's reads and writes one after another: a write replaces the whole list, so none may overtake another. The
 * queue outlives the screen, so that a list opened again waits for what was still being saved.
 */
export function runInSequence<Result>(listId: string, task: () => Promise<Result>) {
  const turn = (turns.get(listId) ?? Promise.resolve()).then(task, task);
  turns.set(listId, turn);
  const end = () => turns.get(listId) === turn && turns.delete(listId);
  turn.then(end, end);
  return turn;
}
