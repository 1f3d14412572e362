import { randomBytes } from 'node:crypto';
import { areaState } from '../data/areaState';
import type { SavedCard } from '../data/User';
import type { World } from '../data/World';
import type { CardProblem } from './testCards';

/** All that is ever kept of a card: never its number or security code. */
export type CardFacts = Omit<SavedCard, 'id' | 'isDefault'> & { problem?: CardProblem };

const cardTokensOf = areaState(() => new Map<string, CardFacts>());

export function createCardToken(world: World, card: CardFacts): string {
  const token = `tok_${randomBytes(12).toString('hex')}`;
  cardTokensOf(world).set(token, card);
  return token;
}

/** A token works once. */
export function redeemCardToken(world: World, token: string): CardFacts | undefined {
  const card = cardTokensOf(world).get(token);
  cardTokensOf(world).delete(token);
  return card;
}
