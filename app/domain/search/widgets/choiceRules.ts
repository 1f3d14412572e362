/** The answer after a press on one of several choices: a new one goes first. */
export function toggleChoice(values: readonly string[], key: string) {
  // An empty default, split at its commas, holds one empty text.
  const others = values.filter((value) => value !== key && value !== '');
  return values.includes(key) ? others : [key, ...others];
}

/** The answer after a press where only one may be chosen: the chosen one clears it. */
export const switchChoice = (value: string | undefined, key: string) => (value === key ? undefined : key);
