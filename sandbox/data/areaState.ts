import type { World } from './World';

/**
 * Gives an area state of its own, seeded on first use and gone with the world:
 *
 *     const favoritesOf = areaState((world): Favorite[] => [...]);
 *     favoritesOf(context.world).push(favorite);
 */
export function areaState<State>(seed: (world: World) => State): (world: World) => State {
  return (world) => {
    if (!world.areas.has(seed)) world.areas.set(seed, seed(world));
    return world.areas.get(seed) as State;
  };
}
