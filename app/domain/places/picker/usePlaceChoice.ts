/*
 * Looks up the coordinates of a pressed place and passes them on to the search store, to
 * `onSearch` and to `goBack`. A press goes through `pressedLocation`, which records it in
 * `pressed`, asks the server and then either calls `handOver` or stores why it could not. Rows
 * read that same state back through `progressOf`.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { GetCoordsQuery, GetCoordsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { searchStore } from '@/core/stores/searchStore';

export type PlacePickerProps = {
  /** Closes whatever holds the picker. */
  goBack(): void;
  onSearch?(address: string, latitude: number, longitude: number): void;
  /** The choice doesn't become the place of the app's search. */
  preventLocationChange?: boolean;
};

/** The same text may stand in two sections. */
type Pressed = { section: string; address: string; outcome?: keyof typeof PROBLEMS };

const PROBLEMS = {
  unknown: "We can't find this place on the map. Please choose another.",
  failed: "We couldn't look this place up. Tap to try again.",
};

export type PlaceChoice = ReturnType<typeof usePlaceChoice>;

/** Turns a pressed row into coordinates, and hands it over: the last one pressed, and only once. */
export function usePlaceChoice(
  { goBack, onSearch, preventLocationChange }: PlacePickerProps,
  nearMeAddress: string,
) {
  const client = useApolloClient();
  const request = useLatestRequest();
  // A ref, so that the very next press sees it without waiting for a render. Nothing sets it back:
  // after one hand-over this picker takes no further press.
  const isHandedOver = useRef(false);
  const [pressed, setPressed] = useState<Pressed>();

  function handOver(address: string, isNearMe: boolean, { lat, lng }: { lat: number; lng: number }) {
    isHandedOver.current = true;
    const { pushRecentSearches, setCachedLocation } = searchStore.getState();
    // Compared by text, so the address of the device's position stays out of the recent searches
    // whichever section it was pressed in.
    if (address !== nearMeAddress) pushRecentSearches(address);
    // Holds back the store's location alone: the recent search above and `onSearch` below are not
    // affected.
    if (!preventLocationChange) {
      setCachedLocation({
        address,
        currentLatitude: lat,
        currentLongitude: lng,
        manualSearch: true,
        isNearMe,
      });
    }
    onSearch?.(address, lat, lng);
    goBack();
  }

  async function pressedLocation(section: string, address: string, isNearMe = false) {
    if (isHandedOver.current) return;
    Keyboard.dismiss();
    const isLate = request.begin();
    // Replaces the whole record, so an earlier problem goes and the newly pressed row turns busy.
    setPressed({ section, address });
    const query = { query: getCoordsQuery, variables: { address }, context: ownErrors.context };
    // A rejected query becomes `undefined`, which ends below as 'failed' and can be tried again.
    const answer = await client.query({ ...query, fetchPolicy: 'cache-first' }).catch(() => undefined);
    if (isLate()) return;
    const coords = answer?.data?.getCoords;
    // Tests the object and not its numbers, so a place at latitude 0 counts as found. Data with a
    // null `getCoords` means 'unknown', no data at all means 'failed'.
    if (coords) handOver(address, isNearMe, coords);
    else setPressed({ section, address, outcome: answer?.data ? 'unknown' : 'failed' });
  }

  /** What a row shows of its press. */
  function progressOf(section: string, address: string) {
    if (pressed?.section !== section || pressed.address !== address) return {};
    const { outcome } = pressed;
    // No outcome yet means busy. That also holds after a hand-over, so the row stays busy until
    // the picker closes.
    return outcome ? { problem: PROBLEMS[outcome] } : { isBusy: true };
  }

  return { pressedLocation, progressOf };
}

/** Where a place lies. Null for a text that names none. */
const getCoordsQuery: TypedDocumentNode<GetCoordsQuery, GetCoordsQueryVariables> = gql`
  query getCoords($address: String!) {
    getCoords(address: $address) {
      lat
      lng
    }
  }
`;
