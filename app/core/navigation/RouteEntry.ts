/*
 * Ties a route's name to that route's own parameters, and opens the pair.
 */
import type { RootNavigation } from './RootNavigation';
import type { RootRoutes, RouteName } from './routes';

/** A screen that can be opened, and with what. */
export type RouteEntry = {
  [Name in RouteName]: { navigationKey: Name; navigationParams?: RootRoutes[Name] };
}[RouteName];

export function openRouteEntry(
  { navigate }: Pick<typeof RootNavigation, 'navigate'>,
  { navigationKey, navigationParams }: RouteEntry,
) {
  // The compiler can't match a union of names to its parameters, so this call goes around its
  // check.
  Reflect.apply(navigate, undefined, [navigationKey, navigationParams]);
}
