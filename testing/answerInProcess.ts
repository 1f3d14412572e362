/*
 * Answers the app's requests by calling the sandbox's functions directly. The start of the address
 * decides who answers: cards, weather or places, and the marketplace itself for whatever is left.
 * What comes back is a small object with a status and a way to read the body, not a full
 * `Response`.
 */
import { config } from '@/core/config';
import { answerCards } from '../sandbox/cards/answerCards';
import type { Marketplace } from '../sandbox/marketplace';
import { answerPlaces } from '../sandbox/places/answerPlaces';
import { answerForecast } from '../sandbox/weather/answerForecast';

/** As a server reads them, whatever their case. */
const readHeaders = ({ headers = {} }: RequestInit) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), String(value)]));

/** What `fetch` gives the app: all of the sandbox's services, without a socket. */
export async function answerInProcess(from: Marketplace, address: string, request: RequestInit = {}) {
  const { STRIPE_API_HOST, WEATHER_API_HOST, GOOGLE_MAPS_API_HOST } = config;
  if (address.startsWith(STRIPE_API_HOST)) {
    const [path = '', query] = address.slice(STRIPE_API_HOST.length).split('?');
    // A query in the address wins over the body: `?a=1` makes the form `a=1`, and the body is read
    // only when there is no question mark.
    const { status, body } = await answerCards(from, {
      method: request.method ?? 'GET',
      path,
      headers: readHeaders(request),
      form: new URLSearchParams(query ?? String(request.body ?? '')),
    });
    return { ok: status < 300, status, json: async () => body };
  }
  const service = [WEATHER_API_HOST, GOOGLE_MAPS_API_HOST].find((host) => address.startsWith(host));
  if (service) {
    const [path = '', search] = address.slice(service.length).split('?');
    const query = new URLSearchParams(search);
    const { status, body } =
      service === WEATHER_API_HOST
        ? answerForecast(path, query, from.now())
        : await answerPlaces(from, path, query);
    return { status, json: async () => body };
  }
  // An address other than the Australian one counts as American.
  const { status, headers, body } = await from.answer({
    region: address === config.API_HOST_AU ? 'au' : 'us',
    headers: request.headers as Record<string, string>,
    body: request.body,
  });
  // A `Map` offers `get` as real headers do, but minds the case of names.
  return { status, headers: new Map(Object.entries(headers)), text: async () => JSON.stringify(body) };
}
