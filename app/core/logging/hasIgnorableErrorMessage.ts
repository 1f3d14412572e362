/*
 * Looks for the ignored phrases anywhere in a text, whatever the case; other values never match.
 */
import { ERRORS_IGNORED } from '@/core/constants';

export function hasIgnorableErrorMessage(value: unknown): boolean {
  if (typeof value !== 'string') return false;
  const text = value.toLowerCase();
  return ERRORS_IGNORED.some((ignored) => text.includes(ignored.toLowerCase()));
}
