/*
 * Translates between positions and addresses, one query for each direction.
 */
import type { Resolvers } from '../context';
import { describePlace } from '../places/describePlace';
import { findPlaces } from '../places/findPlaces';
import { readPosition } from '../search/positions';

export const resolvers: Resolvers = {
  Query: {
    getAddress: (_root, { data }: { data: { lat: number; lng: number } }) =>
      describePlace(readPosition(data.lat, data.lng)),

    getCoords(_root, { address }: { address: string }, { world }) {
      // The first match counts, and an address that matches nothing gives null instead of an
      // error.
      const place = findPlaces(world, address)[0];
      return place ? { lat: place.latitude, lng: place.longitude } : null;
    },
  },
};
