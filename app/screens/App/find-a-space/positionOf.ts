import type { SearchPlace } from '@/domain/search/searchPlace';

type Places = { location: SearchPlace; pickedPlace?: { latitude: number; longitude: number } };

/** Where the search on this screen takes place. */
export const positionOf = ({ location, pickedPlace }: Places) => ({
  latitude: pickedPlace?.latitude ?? location.currentLatitude,
  longitude: pickedPlace?.longitude ?? location.currentLongitude,
});
