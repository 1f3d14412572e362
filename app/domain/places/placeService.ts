import { config } from '@/core/config';
import type { Region } from '@/core/localization/Region';

export type PlacePrediction = { place_id: string; description: string };

export type AddressComponent = { long_name: string; short_name: string; types: string[] };

/** Only the fields that were asked for are there. */
type PlaceDetails = {
  place_id?: string;
  name?: string;
  formatted_address?: string;
  address_components?: AddressComponent[];
  types?: string[];
  geometry?: { location: { lat: number; lng: number } };
};

type Answer = {
  status?: string;
  predictions?: PlacePrediction[];
  result?: PlaceDetails;
  results?: PlaceDetails[];
};

/** The service could not be asked, which says nothing about the place: it may well exist. */
export class PlaceServiceFailure extends Error {}

/** The phone sets no limit of its own, and a hung request would keep whoever waits for it. */
const PATIENCE_MS = 10_000;

export async function askPlaceService(path: string, query: Record<string, string>): Promise<Answer> {
  const parameters = Object.entries({ ...query, key: config.GOOGLE_APIKEY_ANDROID })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), PATIENCE_MS);
  let answer: Answer;
  try {
    const address = `${config.GOOGLE_MAPS_API_HOST}/maps/api/${path}/json?${parameters}`;
    answer = await (await fetch(address, { signal: abort.signal })).json();
  } catch {
    // The original error may quote the address, and with it the key.
    throw new PlaceServiceFailure('The place service could not be reached.');
  } finally {
    clearTimeout(timer);
  }
  if (answer.status === 'OK' || answer.status === 'ZERO_RESULTS') return answer;
  throw new PlaceServiceFailure(`The place service answered ${answer.status}.`);
}

/** The best match first. With a `region`, only places of that country. */
export async function getPlaceAutocompletions({
  addressInput,
  region,
}: {
  addressInput: string;
  region?: Region;
}): Promise<PlacePrediction[]> {
  const input = addressInput.trim();
  if (!input) return [];
  const components = region && { components: `country:${region.toLowerCase()}` };
  const { predictions = [] } = await askPlaceService('place/autocomplete', { input, ...components });
  return predictions;
}

export async function getPlaceDetails({
  placeID,
  fields,
}: {
  placeID: string;
  fields: (keyof PlaceDetails)[];
}): Promise<PlaceDetails | undefined> {
  const { result } = await askPlaceService('place/details', { place_id: placeID, fields: fields.join(',') });
  return result;
}

/** The address at a position, if there is one. */
export async function reverseGeocode(
  latitude: number,
  longitude: number,
): Promise<{ address: string } | undefined> {
  const { results } = await askPlaceService('geocode', { latlng: `${latitude},${longitude}` });
  const address = results?.[0]?.formatted_address;
  return address ? { address } : undefined;
}
