import { useEffect, useEffectEvent, useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { Logger } from '@/core/logging/Logger';
import { getPlaceDetails, type PlacePrediction, reverseGeocode } from '@/domain/places/placeService';
import type { LatLng, MapRegion } from '@/platform/maps/types';
import { useAddressDraftStore } from './addressDraftStore';
import { needsPlaceDetailsRefresh } from './buildPoolLocationSaveInput';
import { getListingDetailsForLocation } from './locationDocuments';
import { isSelected, type SelectedLocation } from './SelectedLocation';
import { suggestAddresses } from './suggestAddresses';
import { useLocation } from './useLocation';

/** Only "found" changes the address. "late" means that a newer lookup has taken over: ignore it. */
export type Lookup =
  { outcome: 'found'; place: SelectedLocation } | { outcome: 'unknown' | 'failed' | 'late' };

type Options = {
  listingId?: string | number;
  /** Takes precedence over the stored address. */
  initialLocation?: SelectedLocation;
  /** Hears the stored address. If another was stored since, that ends the draft. */
  onStored?(address: string): void;
};

const SPANS = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

/** The address that a host chooses for a listing, and where it lies. It begins with the one that is stored. */
export function useOnboardingRegion({ listingId, initialLocation, onStored }: Options) {
  const request = useLatestRequest();
  // What comes in by itself must not replace what the host has picked meanwhile.
  const [isOvertaken] = useState(() => request.join());
  // A draft waits for the stored address, which may be newer.
  const [applied] = useState(() => (mayBeOutdated(listingId) ? undefined : initialLocation));
  const [selectedLocation, setSelectedLocation] = useState<SelectedLocation>(applied ?? {});
  const [region, setRegion] = useState(applied && regionOf(applied));
  const [isResolving, setIsResolving] = useState(false);
  const [startProblem, setStartProblem] = useState<'unknown' | 'failed'>();
  // Decided on opening: a closing onboarding loses its listing id before its screen, and must not ask for the location
  // then.
  const [asksDevice] = useState(!listingId && !initialLocation);

  const device = useLocation({ forceGeolocation: asksDevice });
  const stored = useQuery(getListingDetailsForLocation, {
    variables: { id: Number(listingId) },
    skip: !listingId || !!applied,
    // Not anew at each return: the map would move by itself.
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    onCompleted({ myPool }) {
      onStored?.(myPool?.full_address ?? '');
      if (isOvertaken()) return;
      const draft = initialLocation && useAddressDraftStore.getState().places[listingId ?? ''];
      if (draft) return open(draft);
      if (!myPool?.full_address) return;
      const { full_address: description, latitude_round: lat, longitude_round: lng } = myPool;
      setRegion(regionOf({ description, lat, lng }));
      void start(description);
    },
  });

  function show(place: SelectedLocation, point?: LatLng) {
    setSelectedLocation(place);
    setRegion({ ...regionOf(place), ...point });
  }

  async function resolve(find: () => Promise<PlacePrediction | undefined>, point?: LatLng): Promise<Lookup> {
    const isLate = request.begin();
    setIsResolving(true);
    try {
      const match = await find();
      const place = match && !isLate() ? await getComponentFromSuggestion(match) : undefined;
      if (isLate()) return { outcome: 'late' };
      setIsResolving(false);
      if (!place) return { outcome: 'unknown' };
      show(place, point);
      return { outcome: 'found', place };
    } catch (error) {
      if (isLate()) return { outcome: 'late' };
      Logger.error(error);
      setIsResolving(false);
      return { outcome: 'failed' };
    }
  }

  /** Takes the best match, or the very `suggestion` that was picked. */
  async function updateLocationFromAddress(address: string, suggestion?: PlacePrediction): Promise<Lookup> {
    return resolve(async () => suggestion ?? (await suggestAddresses(address))[0]);
  }

  /** Takes the address at a position, which stays as it was given. */
  async function updateLocationFromCoordinates(point: LatLng): Promise<Lookup> {
    return resolve(async () => {
      const found = await reverseGeocode(point.latitude, point.longitude);
      return found && (await suggestAddresses(found.address))[0];
    }, point);
  }

  async function start(address: string) {
    const { outcome } = await updateLocationFromAddress(address);
    if (outcome === 'unknown' || outcome === 'failed') setStartProblem(outcome);
  }

  function open(location: SelectedLocation) {
    show(location);
    if (needsPlaceDetailsRefresh(location)) void updateLocationFromAddress(location.description ?? '');
  }
  const openAtOnce = useEffectEvent(open);
  useEffect(() => {
    if (applied) openAtOnce(applied);
  }, [applied]);

  const { actualLocation, latitude, longitude } = device.data;
  const startAtDevice = useEffectEvent(
    ({ lat = latitude, lng = longitude, address }: typeof actualLocation) => {
      if (isOvertaken()) return;
      setRegion(regionOf({ description: address, lat, lng }));
      if (address) void start(address);
    },
  );
  useEffect(() => {
    if (actualLocation.lat !== undefined) startAtDevice(actualLocation);
  }, [actualLocation]);

  return {
    region: region ?? { ...SPANS, latitude, longitude },
    selectedLocation,
    locationSelected: isSelected(selectedLocation),
    /** Until it is known where to start. */
    loading: !region && (stored.loading || device.loading),
    /** An address is being looked up. */
    isResolving,
    /** Why the address to begin with, which `region` names, is not selected. */
    startProblem: isSelected(selectedLocation) ? undefined : startProblem,
    /** The stored address didn't load. */
    failure: !region && stored.error ? { retry: stored.reload } : undefined,
    /** Takes over a place that was looked up elsewhere, unless it is still open where to start. */
    selectLocation(place: SelectedLocation) {
      if (!stored.loading) show(place);
    },
    updateLocationFromAddress,
    updateLocationFromCoordinates,
  };
}

/** Whether a newer address than the draft can be stored. A step that is open beneath has looked already. */
function mayBeOutdated(listingId: string | number = '') {
  const { storedAddresses, latestAddresses } = useAddressDraftStore.getState();
  return storedAddresses[listingId] !== undefined && latestAddresses[listingId] === undefined;
}

type AddressRegion = MapRegion & { address?: string };

const regionOf = ({ description, lat = 0, lng = 0 }: SelectedLocation): AddressRegion => ({
  ...SPANS,
  address: description,
  latitude: lat,
  longitude: lng,
});

const FIELDS = ['place_id', 'name', 'address_components', 'formatted_address', 'geometry'] as const;

/** Looks a suggestion up. Unset where the service knows no address or no position for it. */
async function getComponentFromSuggestion({
  place_id: placeID,
}: PlacePrediction): Promise<SelectedLocation | undefined> {
  const details = await getPlaceDetails({ placeID, fields: [...FIELDS] });
  const position = details?.geometry?.location;
  if (!position || !details.formatted_address) return undefined;

  const location: SelectedLocation = { ...position, description: details.formatted_address };
  for (const component of details.address_components ?? []) {
    const { long_name, short_name } = component;
    switch (component.types[0]) {
      case 'street_number':
        location.street_number = long_name;
        break;
      case 'route':
        location.route = long_name;
        break;
      case 'locality':
        location.locality = long_name;
        location.cityFullDetail = component;
        break;
      case 'sublocality':
        location.cityFullDetail = component;
        break;
      case 'administrative_area_level_1':
        location.administrative_area_level_1 = long_name;
        location.stateFullDetail = component;
        break;
      case 'country':
        location.countryFullDetail = component;
        break;
      case 'postal_code':
        location.postal_code = short_name || undefined;
        break;
    }
  }
  return location;
}
