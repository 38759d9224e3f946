const KEPT = 5;

/** Newest first; a term that is there already keeps its place. */
export const withTerm = (terms: string[], term: string) =>
  terms.includes(term) ? terms : [term, ...terms.slice(0, KEPT - 1)];

/** The terms that hold the typed text, each cut around its first occurrence. */
export const matchesOf = (terms: readonly string[], typed: string) =>
  terms.flatMap((term) => {
    const at = term.indexOf(typed);
    return at < 0 ? [] : [{ term, before: term.slice(0, at), after: term.slice(at + typed.length) }];
  });
