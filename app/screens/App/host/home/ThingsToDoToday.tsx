/*
 * Offers three shortcuts for one listing: managing it, its prices and its availability. Two app
 * flags decide which screens the first two open, while availability has the same screen either
 * way. The listing's name appears below the title only where there are several to confuse.
 */
import CalendarDots from '@phosphor-icons/core/assets/duotone/calendar-dots-duotone.svg';
import CurrencyCircleDollar from '@phosphor-icons/core/assets/duotone/currency-circle-dollar-duotone.svg';
import Ruler from '@phosphor-icons/core/assets/duotone/ruler-duotone.svg';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppStore } from '@/core/stores/appStore';
import { useUserStore } from '@/core/stores/userStore';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { ListingName } from '@/domain/listing-selector/ListingName';
import { HostShortcuts } from './HostShortcuts';

/** The ways to what a host adjusts most often. */
export function ThingsToDoToday({ listing }: { listing: Pick<HostListing, 'id' | 'title'> }) {
  const { navigate } = useAppNavigation();
  const hasManageTab = useAppStore(({ proTab, onboardingV2 }) => proTab || onboardingV2);
  // A missing user or list counts as 0. With one id no name is shown, with two it is.
  const hasSeveralListings = useUserStore((state) => (state.user?.listing_ids?.length ?? 0) > 1);
  const listingId = listing.id;
  const params = { listingId, isEditing: true };

  function manage() {
    // The tab lies inside `HostView`, so its own params go one level down. It gets the id alone,
    // without the `isEditing` that `ManageListingScreen` takes.
    if (hasManageTab) navigate('HostView', { screen: 'ManageTab', params: { listingId } });
    else navigate('ManageListingScreen', params);
  }

  function setPrices() {
    if (hasManageTab) navigate('ManagePoolPricingV2', { listingId });
    else navigate('ManagePoolPricingScreen', params);
  }

  return (
    <HostShortcuts
      title="Things to do today"
      subtitle={hasSeveralListings && <ListingName listing={listing} />}
      shortcuts={[
        { label: 'Manage your listing', Picture: Ruler, onPress: manage },
        { label: 'Fine tune your pricing', Picture: CurrencyCircleDollar, onPress: setPrices },
        {
          label: 'Update your availability',
          Picture: CalendarDots,
          onPress: () => navigate('ManagePoolAvailabilityScreen', params),
        },
      ]}
    />
  );
}
