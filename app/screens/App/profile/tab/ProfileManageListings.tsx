import { Card, colors, presets, Text } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components';
import { Loader } from '@/components/loader/modal/Loader';
import { ModalView } from '@/components/modal/ModalView';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { OnboardingScreenEntry } from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { ManageListingSelector } from '@/domain/hosting/listing-cards/ManageListingSelector';
import { useManageListingCard } from '@/domain/hosting/listing-cards/useManageListingCard';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { useFreshMyPools } from '@/domain/hosting/my-listings/useFreshMyPools';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { findListingBlockingNewListingCreation } from '@/domain/hosting/selected-listing/manageTabSelection';
import { IncompleteListing } from '@/domain/hosting/unfinished/IncompleteListing';
import { useResumeListing } from '@/domain/hosting/unfinished/useResumeListing';
import { useNavigateToCreateListing } from '@/domain/hosting/useNavigateToCreateListing';
import { findIncompleteListings, isListingManageble } from '@/domain/listings/ListingStatus';
import { HostingRow } from './HostingRow';
import { SwitchViewRow } from './SwitchViewRow';
import { useResumeFromLink } from './useResumeFromLink';

type Props = {
  isHost: boolean;
  isHostView: boolean;
  /** The listing that a link wants finished. */
  listingIdForOnboarding?: string | number | null;
};

/** The ways of a host to their listings and to the other view, and everybody else's way to become one. */
export function ProfileManageListings({ isHost, isHostView, listingIdForOnboarding }: Props) {
  const { navigate } = useAppNavigation();
  const onboardingV2 = useOnboardingV2();
  const ListingCard = useManageListingCard();
  const { data: listings } = useFreshMyPools();
  const { resume, isResuming } = useResumeListing();
  const createListing = useNavigateToCreateListing();
  const [isSelectorOpen, setIsSelectorOpen] = useState(false);
  const prompt = useRef<SheetHandle>(null);
  const isLooking = useResumeFromLink(listingIdForOnboarding, resume);

  // In the second generation, finished listings have a tab of their own.
  const offered = onboardingV2 ? findIncompleteListings(listings) : listings;
  const selectedId = useHostAnalyticsStore((state) => state.selectedListingId);
  const shown = offered.find(({ id }) => id === selectedId) ?? offered[0];
  const blocking = findListingBlockingNewListingCreation(listings);

  function open(listing: HostListing, steps?: OnboardingScreenEntry[]) {
    setIsSelectorOpen(false);
    if (onboardingV2 || !isListingManageble(listing)) {
      void resume(listing, steps);
      return;
    }
    useListingStore.getState().setSelectedListingId(listing.id);
    useHostAnalyticsStore.getState().setSelectedListingId(listing.id);
    navigate('ManageListingScreen', { listingId: listing.id });
  }

  const standsForSeveral = offered.length > 1 && !!shown && (onboardingV2 || !isListingManageble(shown));

  return (
    <View style={styles.section}>
      <Text role="heading" preset="title-4" weight="bold">
        Hosting
      </Text>
      <Card style={styles.card}>
        {shown && (
          <>
            <ListingCard
              listing={shown}
              {...(standsForSeveral && {
                title: onboardingV2 ? 'Finish a listing' : 'Manage a listing',
                subtitle: `${offered.length} listings`,
              })}
              onPress={offered.length === 1 ? open : () => setIsSelectorOpen(true)}
            />
            <View style={styles.line} />
          </>
        )}
        {(isHost || isHostView) && (
          <>
            <SwitchViewRow isHostView={isHostView} />
            <View style={styles.line} />
          </>
        )}
        {listings.length > 0 || isHost ? (
          <HostingRow
            icon="house-line"
            title="List a new space"
            onPress={() => (blocking ? prompt.current?.present() : createListing())}
          />
        ) : (
          <HostingRow
            icon="house-line"
            title="List your space"
            caption="Earn from your pool, court or yard."
            onPress={createListing}
          />
        )}
      </Card>

      <ModalView
        isVisible={isSelectorOpen}
        animation="slideUp"
        accessibilityLabel="Manage listing"
        onRequestClose={() => setIsSelectorOpen(false)}
        style={styles.selector}
      >
        <ManageListingSelector listings={offered} onClose={() => setIsSelectorOpen(false)} onPress={open} />
      </ModalView>
      <IncompleteListing
        sheetRef={prompt}
        listings={listings}
        listingId={blocking?.id}
        listingType={blocking?.listingType.name}
        onCreateNewListingPress={createListing}
      />
      <Loader loading={isLooking || isResuming} transparent />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: presets[3] },
  card: { gap: presets[3] },
  line: { height: 1, backgroundColor: colors['border-tertiary'] },
  selector: { alignItems: 'stretch', justifyContent: 'flex-start', backgroundColor: colors.white },
});
