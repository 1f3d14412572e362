import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import { getPlaceAutocompletions } from '@/domain/places/placeService';

/** The best match first. Hosts in Australia are offered addresses of their own country only. */
export function suggestAddresses(addressInput: string) {
  const region = Localization().getRegion() === Region.AU ? Region.AU : undefined;
  return getPlaceAutocompletions({ addressInput, region });
}
