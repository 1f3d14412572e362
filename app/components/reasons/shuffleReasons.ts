import type { Reason } from './Reason';

/** Every order of the reasons that may move is equally likely. */
export function shuffleReasons<Each extends Reason>(reasons: readonly Each[]): Each[] {
  const pool = reasons.filter(({ mustBeLast }) => !mustBeLast);
  const shuffled: Each[] = [];
  while (pool.length > 0) shuffled.push(...pool.splice(Math.floor(Math.random() * pool.length), 1));
  return [...shuffled, ...reasons.filter(({ mustBeLast }) => mustBeLast)];
}
