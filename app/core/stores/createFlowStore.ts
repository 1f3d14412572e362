import { createStore, type StateCreator, type StoreApi, useStore } from 'zustand';
import { allPlaces, openPlaces, type Place, placeInFront, usePlace } from '@/core/navigation/places';
import { atSignOut } from './createUserStore';

/**
 * A store that each flow has for itself, such as a booking that is being put together: what opens on top of it begins
 * its own. A screen for which `goesOn` holds belongs to the flow beneath it.
 *
 * Called directly, it is that of the screen in front. That is right for a press, and for code outside components. After
 * an `await`, and in an effect, another screen may be in front: there, `useOwnStore` gives the component's own.
 */
export function createFlowStore<State extends object>(
  initialize: StateCreator<State>,
  goesOn: (place: Place, beneath: Place) => boolean,
) {
  function at(place: Place): StoreApi<State> {
    const known = place.stores.get(at) as StoreApi<State> | undefined;
    if (known) return known;
    const { beneath } = place;
    const store = beneath && goesOn(place, beneath) ? at(beneath) : createStore(initialize);
    place.stores.set(at, store);
    return store;
  }
  const inFront = () => at(placeInFront());

  atSignOut(() => {
    for (const place of allPlaces()) {
      const store = at(place);
      store.setState(store.getInitialState(), true);
    }
  });

  return {
    owner: 'user' as const,
    at,
    inFront,
    getState: () => inFront().getState(),
    getInitialState: () => inFront().getInitialState(),
    setState: ((...args: Parameters<StoreApi<State>['setState']>) =>
      inFront().setState(...args)) as StoreApi<State>['setState'],
    /** Whether the open screen with this key belongs to the store's flow. */
    isSharedBy: (store: StoreApi<State>, key: string | undefined) =>
      openPlaces().some((open) => open.key === key && at(open.place) === store),
  };
}

export type FlowStore<State extends object> = ReturnType<typeof createFlowStore<State>>;

/** The store of the flow to which the component belongs, whatever lies on top of it. */
export const useOwnStore = <State extends object>(flow: FlowStore<State>) => flow.at(usePlace());

export const useFlowStore = <State extends object, Selected>(
  flow: FlowStore<State>,
  select: (state: State) => Selected,
) => useStore(useOwnStore(flow), select);
