import { randomBytes } from 'node:crypto';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { redeemCardToken } from './cardTokens';
import { cardProblems } from './testCards';

/** Adds the card that a token stands for, or says in a sentence why not. */
export function saveCard(world: World, user: User, token: string): string | undefined {
  const redeemed = redeemCardToken(world, token);
  if (!redeemed) return 'This card was not saved. Please enter it again.';
  const { problem, ...card } = redeemed;
  if (problem) return cardProblems[problem];
  const id = `card_${randomBytes(12).toString('hex')}`;
  user.cards.push({ ...card, id, isDefault: user.cards.length === 0 });
  return undefined;
}
