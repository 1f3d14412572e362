import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { NotBuiltYet } from '@/components/NotBuiltYet';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { SelectedListingScreen } from '@/domain/listing-selector/SelectedListingScreen';
import type { HostAnalyticsRoutes } from '@/screens/App/navigation/HostAnalyticsRoutes';
import { ListingDashboard } from './ListingDashboard';

export function HostAnalyticsScreen({ route }: NativeStackScreenProps<HostAnalyticsRoutes, 'Dashboard'>) {
  const onboardingV2 = useOnboardingV2();

  return (
    <SelectedListingScreen title="Hosting" listingIdFromRoute={route.params?.initialListingId}>
      {(listing, listings) =>
        onboardingV2 ? (
          <NotBuiltYet title="Hosting" />
        ) : (
          <ListingDashboard listingId={listing.id} listings={listings} />
        )
      }
    </SelectedListingScreen>
  );
}
