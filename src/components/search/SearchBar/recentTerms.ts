const MAX_TERMS = 5;

/** Adds a term at the start. One that's already there keeps its position. */
export const withTerm = (terms: string[], term: string) =>
  terms.includes(term) ? terms : [term, ...terms.slice(0, MAX_TERMS - 1)];

/** Returns the terms that contain the typed text, each split at its first occurrence. */
export const matchesOf = (terms: readonly string[], typed: string) =>
  terms.flatMap((term) => {
    const index = term.indexOf(typed);
    return index < 0 ? [] : [{ term, before: term.slice(0, index), after: term.slice(index + typed.length) }];
  });
