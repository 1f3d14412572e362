/*
 * Leads to a host's listings, to the other view and to a new listing. The loaded listings feed one
 * card and a selector, and a press on either goes through open, which resumes an unfinished
 * listing or opens the management screen. A new listing goes through listSpace, which must know
 * the existing ones before it prompts about an unfinished one or starts. Apart from these, a
 * listing named by a link is loaded anew and resumed. One loader covers the waiting of all these
 * ways.
 */
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { Card, colors, presets, Text } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, ScreenLayout, type SheetHandle, useSubmit } from '@/components';
import { Loader } from '@/components/loader/modal/Loader';
import { ModalView } from '@/components/modal/ModalView';
import { useLazyQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { whereabouts } from '@/core/navigation/whereabouts';
import { tellCompleted } from '@/core/onboarding/tellCompleted';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { type AppView, appStore } from '@/core/stores/appStore';
import { tellUndone } from '@/core/toast/tellRefusal';
import type { ManageListingCardProps } from '@/domain/hosting/listing-cards/ManageListingCardProps';
import { useManageListingCard } from '@/domain/hosting/listing-cards/useManageListingCard';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { useFreshMyPools } from '@/domain/hosting/my-listings/useFreshMyPools';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { findListingBlockingNewListingCreation } from '@/domain/hosting/selected-listing/manageTabSelection';
import { IncompleteListing } from '@/domain/hosting/unfinished/IncompleteListing';
import { type UnfinishedListing, useResumeListing } from '@/domain/hosting/unfinished/useResumeListing';
import { useNavigateToCreateListing } from '@/domain/hosting/useNavigateToCreateListing';
import {
  findIncompleteListings,
  isListingFinished,
  isListingManageble,
} from '@/domain/listings/ListingStatus';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';
import { HostingRow } from './HostingRow';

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
  const { data: listings, hasLoaded } = useFreshMyPools();
  const [load] = useLazyQuery(myPools, ANEW);
  const { resume, isResuming } = useResumeListing();
  const createListing = useNavigateToCreateListing();
  const [isSelectorOpen, setIsSelectorOpen] = useState(false);
  const prompt = useRef<SheetHandle>(null);
  const isLooking = useResumeFromLink(listingIdForOnboarding, resume);

  // In the second generation, finished listings have a tab of their own.
  const offered = onboardingV2 ? findIncompleteListings(listings) : listings;
  const selectedId = useHostAnalyticsStore((state) => state.selectedListingId);
  // The selected listing is shown if it is among those offered, otherwise the first. With 4 and 9
  // offered, a selectedId of 9 shows 9 and a selectedId of 2 shows 4. With none offered, shown is
  // undefined and the card is left out.
  const shown = offered.find(({ id }) => id === selectedId) ?? offered[0];
  // Looks at all listings and not just at those offered.
  const blocking = findListingBlockingNewListingCreation(listings);

  // Serves both the card and the selector, which is closed first so that it does not lie over what
  // opens next. In the second generation every offered listing is resumed, in the first only one
  // that cannot be managed yet.
  function open(listing: HostListing) {
    setIsSelectorOpen(false);
    if (onboardingV2 || !isListingManageble(listing)) {
      void resume(listing);
      return;
    }
    // Both stores get the id before the navigation. The card of this section finds its listing
    // through the second of them, so setting only the first would leave it on the old one.
    useListingStore.getState().setSelectedListingId(listing.id);
    useHostAnalyticsStore.getState().setSelectedListingId(listing.id);
    navigate('ManageListingScreen', { listingId: listing.id });
  }

  // Loaded listings need no request: data and error are then undefined, isKnown is true and the
  // listings at hand decide. If a host's load fails, isKnown is false and nothing is started,
  // because an unfinished listing could go unnoticed.
  const [listSpace, isAsking] = useSubmit(async (isInFront) => {
    // Among those that did not load, one may be unfinished.
    const { data, error } = hasLoaded ? {} : await load();
    // A server may refuse them to somebody who has none yet.
    const isKnown = !error || (!isHost && isServerRefusal(error));
    // The front is asked first, so whoever left during the load gets neither a message nor the
    // sheet.
    if (!isInFront() || tellUndone({ done: isKnown })) return;
    // A fresh answer goes before the listings at hand, which serve when no request was made or
    // when it was refused to somebody who is no host.
    if (findListingBlockingNewListingCreation(data?.myPoolsQuery ?? listings)) prompt.current?.present();
    else createListing();
  });

  // The card then speaks for the whole list: with three offered in the first generation and an
  // unmanageable one shown, it reads "Manage a listing" and "3 listings". If the one shown is
  // manageable it keeps its own title, though a press still opens the selector.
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
          <HostingRow icon="house-line" title="List a new space" onPress={() => listSpace()} />
        ) : (
          <HostingRow
            icon="house-line"
            title="List your space"
            caption="Earn from your pool, court or yard."
            onPress={() => listSpace()}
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
        listingType={blocking?.listingType?.name}
        onCreateNewListingPress={createListing}
      />
      <Loader loading={isLooking || isResuming || (isAsking && !hasLoaded)} transparent />
    </View>
  );
}

/**
 * With network-only each load asks the server even if the cache has an answer. Both lazy queries
 * for myPools share these options. The constant may stand below its first use, since the
 * components run only after the module has been evaluated.
 */
const ANEW = { fetchPolicy: 'network-only', context: ownErrors.context } as const;

/** Resumes the listing that a link names. Returns whether it is still being loaded. */
function useResumeFromLink(
  linkedId: string | number | null | undefined,
  resume: (listing: UnfinishedListing) => unknown,
) {
  // Typed as the tab's route, because the parameter that is cleared below belongs to it.
  const profile = useNavigation<BottomTabNavigationProp<GuestTabRoute, 'ProfileTab'>>();
  const isFocused = useIsScreenFocused();
  const request = useLatestRequest();
  // The list on the screen may be older than the listing.
  const [load, { loading }] = useLazyQuery(myPools, ANEW);

  // As an effect event this sees the latest resume without being a dependency of the effect, so a
  // new function on a later render does not start the load again.
  const open = useEffectEvent(async (id: string) => {
    // Cleared before the load, so that a later return to the tab does not resume the same listing
    // once more. The load goes on, although the link is no longer due.
    profile.setParams({ listingIdForOnboarding: null });
    // Both watches must start before the request. An answer overtaken by a newer link, or one that
    // finds the user elsewhere, is dropped without a message, because tellUndone is asked last.
    const isLate = request.begin();
    const isElsewhere = whereabouts.watch();
    const { data } = await load();
    if (isLate() || isElsewhere() || tellUndone({ done: !!data })) return;
    const listing = data?.myPoolsQuery?.find((each) => each.id === id);
    // A listing that the answer does not contain ends here without a message.
    if (!listing) return;
    if (isListingFinished(listing)) tellCompleted();
    else resume(listing);
  });

  // A link that arrives while another screen is in front waits until this one has the focus. Null,
  // undefined, "" and 0 all count as no link.
  const isDue = !!linkedId && isFocused;
  useEffect(() => {
    // The id is turned into text because the search in open compares strictly: a link's 12 must
    // become "12" to match.
    if (isDue) void open(`${linkedId}`);
  }, [isDue, linkedId]);

  // A load that goes on after the screen has lost the focus shows no loader.
  return loading && isFocused;
}

/** Resets the stack, so that the back button cannot lead into the view that was left. */
function switchTo(view: AppView) {
  // The store changes first, so that what the reset mounts already reads the new view.
  appStore.getState().handleAppView(view);
  RootNavigation.resetTo(view === 'host' ? 'HostView' : 'GuestView');
}

const SwitchViewRow = ({ isHostView }: { isHostView: boolean }) =>
  isHostView ? (
    <HostingRow
      icon="arrows-left-right"
      title="Switch to guest view"
      caption="Find a place for your own afternoon."
      onPress={() => switchTo('guest')}
    />
  ) : (
    <HostingRow
      icon="arrows-left-right"
      title="Switch to host view"
      caption="Your bookings, calendar and earnings."
      onPress={() => switchTo('host')}
    />
  );

type ManageListingSelectorProps = {
  listings: readonly HostListing[];
  onClose(): void;
  onPress: ManageListingCardProps['onPress'];
};

function ManageListingSelector({ listings, onClose, onPress }: ManageListingSelectorProps) {
  // Within this function the name hides the Card imported from korvane.
  const Card = useManageListingCard();
  // Keeps the end of the list clear of the inset at the bottom of the screen.
  const marginBottom = useSafeAreaInsets().bottom;

  return (
    <ScreenLayout
      title="Manage listing"
      subtitle="Select a listing to manage"
      headerPreset="largeBold"
      leftType="close"
      onLeftPress={onClose}
      preset="fixed"
    >
      <FlatList
        data={listings}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <Card listing={item} onPress={onPress} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        style={{ marginBottom }}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  section: { gap: presets[3] },
  card: { gap: presets[3] },
  line: { height: 1, backgroundColor: colors['border-tertiary'] },
  selector: { alignItems: 'stretch', justifyContent: 'flex-start', backgroundColor: colors.white },
  list: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[4] },
});
