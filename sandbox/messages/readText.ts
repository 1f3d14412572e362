import { refuse } from '../context';

const LONGEST = 5000;

/** What somebody has written, without the blanks around it. */
export function readText(text: string): string {
  const trimmed = text.trim();
  if (!trimmed) refuse('Write a message first.');
  if (trimmed.length > LONGEST) refuse('This text is too long.');
  return trimmed;
}

/** What may be left out. */
export const readNote = (text: string | null | undefined): string | null =>
  text?.trim() ? readText(text) : null;
