import { areaState } from './areaState';
import type { Listing } from './Listing';
import type { World } from './World';

/** The names of what hosts have answered, by listing. One that changes nothing leaves no other trace. */
const answersOf = areaState(() => new Map<number, Set<string>>());

export function noteAnswers(world: World, { id }: Listing, names: readonly string[]): void {
  answersOf(world).set(id, new Set([...(answersOf(world).get(id) ?? []), ...names]));
}

export const hasAnswered = (world: World, { id }: Listing, name: string) =>
  answersOf(world).get(id)?.has(name) ?? false;
