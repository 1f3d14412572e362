/*
 * Checks the headers that describe the app and, if sent, the caller's position, and returns a
 * message about the first that does not fit. It looks names up in lower case, so the caller must
 * have converted them.
 */
import type { RequestHeaders } from './Reply';

const REQUIRED = [
  { name: 'platform', pattern: /^(android|ios)$/, expected: '"android" or "ios"' },
  { name: 'app-version', pattern: /^\d+(\.\d+)+\S*$/, expected: 'a version such as 2.1.0' },
  { name: 'build-number', pattern: /^\d+$/, expected: 'a whole number' },
  { name: 'mode', pattern: /^(simple|ghost)$/, expected: '"simple" or "ghost"' },
];

const POSITION = [
  { name: 'x-geo-lat', limit: 90 },
  { name: 'x-geo-long', limit: 180 },
];

export function findHeaderProblem(headers: RequestHeaders): string | undefined {
  for (const { name, pattern, expected } of REQUIRED) {
    if (!pattern.test(headers[name] ?? '')) return `The header "${name}" must be ${expected}.`;
  }
  for (const { name, limit } of POSITION) {
    const value = headers[name];
    // A position may be left out, and each coordinate is checked by itself.
    if (value === undefined) continue;
    // Both limits are included: a latitude of -90 passes, 90.5 does not.
    const inRange = value !== '' && Math.abs(Number(value)) <= limit;
    if (!inRange) return `The header "${name}" must be a number from -${limit} to ${limit}, or be left out.`;
  }
  return undefined;
}
