const MAX_SHOWN = 25;

const keyOf = (term: string) => term.trim().toLowerCase();

/** The terms without repeats, whatever their letter case. The first one stays. */
const withoutRepeats = (terms: string[]) =>
  terms.filter((term, index) => terms.findIndex((other) => keyOf(other) === keyOf(term)) === index);

/** Adds what was typed, which may be several terms with commas between them. */
export function addKeywords(terms: string[], typed: string) {
  const added = typed
    .split(',')
    .map((term) => term.trim())
    .filter(Boolean);
  return withoutRepeats([...terms, ...added]);
}

export const removeKeyword = (terms: string[], removed: string) =>
  withoutRepeats(terms.filter((term) => keyOf(term) !== keyOf(removed)));

export const shortenKeyword = (term: string) =>
  term.length > MAX_SHOWN ? `${term.slice(0, MAX_SHOWN - 3)}...` : term;
