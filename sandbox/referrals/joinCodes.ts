import { randomBytes } from 'node:crypto';

/** Nobody can guess one, so whoever has it was invited. */
interface JoinCode {
  code: string;
  /** Those whom it lets in no more. */
  removedIds: number[];
}

/** What the link to a party or a list has carried so far, the latest first. */
export type JoinCodes = [JoinCode, ...JoinCode[]];

const newCode = (): JoinCode => ({ code: randomBytes(12).toString('hex'), removedIds: [] });

export const newJoinCodes = (): JoinCodes => [newCode()];

/** Whoever was removed needs a link from after that. To all others, the older ones stay open. */
export function closeTo(codes: JoinCodes, removedIds: number[]): void {
  if (removedIds.length === 0) return;
  for (const former of codes) former.removedIds.push(...removedIds);
  codes.unshift(newCode());
}

export const isAmong = (codes: JoinCodes, code: string): boolean => codes.some((each) => each.code === code);

export const isClosedTo = (codes: JoinCodes, code: string, userId = 0): boolean =>
  codes.some((each) => each.code === code && each.removedIds.includes(userId));
