import { withTechnicalWords } from './RequestFailure';

/** JSON for a log entry. An error keeps its words, which plain JSON would drop, and nothing throws. */
export function toLogJson(value: unknown, indent = 4): string {
  try {
    return JSON.stringify(value, spellOutErrors, indent) ?? '';
  } catch {
    return JSON.stringify(String(value));
  }
}

// Only these three: a failed request also carries the server's whole answer, tokens and all.
function spellOutErrors(_key: string, given: unknown) {
  const value = withTechnicalWords(given);
  return value instanceof Error ? { name: value.name, message: value.message, stack: value.stack } : value;
}
