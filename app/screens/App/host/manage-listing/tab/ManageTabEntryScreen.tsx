import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { NotBuiltYet } from '@/components/NotBuiltYet';
import { SelectedListingScreen } from '@/domain/hosting/my-listings/SelectedListingScreen';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';

export function ManageTabEntryScreen({ route }: BottomTabScreenProps<HostTabRoute, 'ManageTab'>) {
  return (
    <SelectedListingScreen title="Manage your space" listingIdFromRoute={route.params?.listingId}>
      {() => <NotBuiltYet title="Manage your space" />}
    </SelectedListingScreen>
  );
}
