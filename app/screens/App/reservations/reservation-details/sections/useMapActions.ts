import { Logger } from '@/core/logging/Logger';
import { links } from '@/platform/links';

type Destination = {
  /** As people write it. */
  address: string;
  displayName: string;
  lat: number;
  lon: number;
};

const DIRECTIONS_PAGE = 'https://www.google.com/maps/dir/';

/** Maps apps read the address as it stands. Only what would end or change the query is encoded. */
export const geoAddress = (address: string) => `geo:0,0?q=${address.replace(/[#&%+]/g, encodeURIComponent)}`;

export function useMapActions({ address, lat, lon }: Destination) {
  async function launchNativeMapsApp() {
    const place = geoAddress(address);
    try {
      const hasMapsApp = await links.canOpen(place);
      await links.open(hasMapsApp ? place : `${DIRECTIONS_PAGE}?api=1&destination=${lat},${lon}`);
    } catch (error) {
      Logger.ddReport(error);
    }
  }
  return { launchNativeMapsApp };
}
