/*
 * Adds the hub to the navigator's routes and connects it with the choice of a listing.
 * `SelectedListingScreen` takes the id from the route, along with a way to clear it, and passes
 * the listing, the list and the selecting function on to `MyListingV2`.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { main } from 'korvane';
import type { RootStackParamList } from '@/core/navigation/routes';
import { SelectedListingScreen } from '@/domain/listing-selector/SelectedListingScreen';
import { MyListingV2 } from './MyListingV2';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /**
     * The parameters may be left out altogether, which is why the screen reads
     * `route.params?.listingId`.
     */
    ManageListingScreenV2: { listingId?: string } | undefined;
  }
}

/** The hub as a screen of its own, for ways that begin with one listing. */
export const ManageListingScreenV2 = ({
  navigation,
  route,
}: NativeStackScreenProps<RootStackParamList, 'ManageListingScreenV2'>) => (
  <SelectedListingScreen
    title={main.mobileTitle}
    listingIdFromRoute={route.params?.listingId}
    clearListingIdFromRoute={() => navigation.setParams({ listingId: undefined })}
  >
    {(listing, listings, select) => (
      <MyListingV2 listing={listing} listings={listings} onSelectedListingIdChange={select} />
    )}
  </SelectedListingScreen>
);
