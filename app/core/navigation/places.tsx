import { createContext, type ReactNode, use, useState } from 'react';
import { RootNavigation } from './RootNavigation';
import type { Routes } from './stackRules';

/** A screen of the root stack, on the one over which it was opened, with the stores of what is put together there. */
export type Place = {
  route?: { name: string; params?: object };
  beneath?: Place;
  stores: Map<unknown, unknown>;
};

/** For what is drawn above all screens, and before there are any. */
const outside: Place = { stores: new Map() };

const places = new Map<string, Place>();

/** Made when the route is first asked for, which can be before it is drawn. */
function placeAt(routes: Routes, index: number): Place {
  const route = routes[index];
  if (!route?.key) return outside;
  const known = places.get(route.key);
  if (known) return known;

  for (const key of places.keys()) {
    if (!routes.some((open) => open.key === key)) places.delete(key);
  }
  const place: Place = { route, beneath: placeAt(routes, index - 1), stores: new Map() };
  places.set(route.key, place);
  return place;
}

export function placeInFront() {
  const routes = RootNavigation.openRoutes();
  return placeAt(routes, routes.length - 1);
}

/** The places of the open screens, bottom first, by their routes' keys. */
export const openPlaces = () =>
  RootNavigation.openRoutes().map(({ key }, index, routes) => ({ key, place: placeAt(routes, index) }));

/** Also those of screens that have just closed. */
export const allPlaces = () => [outside, ...places.values()];

/** Sheets are drawn outside their screens, and hand it on. */
export const PlaceContext = createContext<Place | undefined>(undefined);

export const usePlace = () => use(PlaceContext) ?? outside;

type LayoutProps = {
  route: { key: string };
  navigation: { getState(): { routes: Routes } };
  children: ReactNode;
};

/** What lies on a stack within a screen belongs to that screen's place. */
export function PlaceLayout({ route, navigation, children }: LayoutProps) {
  const outer = use(PlaceContext);
  const [own] = useState(() => {
    if (outer) return undefined;
    const { routes } = navigation.getState();
    return placeAt(
      routes,
      routes.findIndex(({ key }) => key === route.key),
    );
  });
  return own ? <PlaceContext value={own}>{children}</PlaceContext> : children;
}

/** As a navigator's `screenLayout`. */
export const placeLayout = (props: LayoutProps) => <PlaceLayout {...props} />;
