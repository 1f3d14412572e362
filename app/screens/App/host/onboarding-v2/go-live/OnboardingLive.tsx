/*
 * Congratulates the host after publishing, while it completes the very last step and finds out
 * whether guests can see the listing. Two sources feed the words: the listing from the query, and
 * `check`, which tells how far `finish` has come. `finish` runs once on mount and again with each
 * retry; it completes the step first and asks for the listing afterwards, since the completion
 * itself may change the status. `describe` turns both into a headline and a description, and is
 * not consulted while there is nothing to say yet.
 */
import { Button, colors, presets, Typography } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { findCover } from '@/components/image/findCover';
import { Confetti } from '@/components/motion/Confetti';
import { SpacedContainerOnboardingV2 } from '@/components/primitives/SpacedContainer';
import { useIsSmallScreen } from '@/components/utils/device/useIsSmallScreen';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { openView } from '@/core/links/linkNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { leaveForHostTabs } from '@/core/onboarding/leaveOnboarding';
import { openStep } from '@/core/onboarding/openStep';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { useUserStore } from '@/core/stores/userStore';
import { ListingLiveCard } from '@/domain/listing-onboarding/listing-card/ListingLiveCard';
import {
  writePlaceAndGuests,
  writeStartingPrice,
} from '@/domain/listing-onboarding/listing-card/listingCardTexts';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useSendCompletion } from '@/domain/listing-onboarding/steps/useSendCompletion';
import { useStepBack } from '@/domain/listing-onboarding/steps/useStepBack';
import { isOnlyLive, ListingStatus } from '@/domain/listings/ListingStatus';
import { type PublishedListing, writeOutcome } from '@/screens/App/host/onboarding/go-live/writeOutcome';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { getLiveListingDetails } from '@/screens/App/host/onboarding-v2/milestones/getLiveListingDetails';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_YouAreLive: OnboardingStepParams | undefined;
  }
}

function Live({ listingId }: ListingStepProps) {
  const firstName = useUserStore(({ user }) => user?.firstname);
  const isFocused = useIsScreenFocused();
  const isSmall = useIsSmallScreen();
  // Going back leaves for the host tabs instead of returning to the steps of a listing that has
  // been submitted.
  useStepBack(leaveForHostTabs);

  const client = useApolloClient();
  // Shared by the query and by the later question in `finish`, so that both concern the same
  // listing.
  const variables = { id: Number(listingId), listingId: `${listingId}` };
  const { data, loading, error } = useFormQuery(getLiveListingDetails, { variables, skip: !listingId });
  const listing = data?.poolPublic;
  // It starts as running because `finish` begins only after the first render; with 'done', that
  // render could claim a final outcome. Without an id nothing will be sent, so there is nothing to
  // wait for.
  const [check, setCheck] = useState<Check>(listingId ? 'running' : 'done');
  // Only the lack of data makes the screen pending. Once a listing is there, its card and headline
  // show even though the check still runs. If the query and the check have both failed, this is
  // false too: describe gets an empty listing and says that the outcome is uncertain.
  const isPending = !data && (loading || check === 'running');
  const { headline, description, isUncertain } = isPending ? pending : describe(listing ?? {}, check);

  const complete = useSendCompletion();
  /** Completes the step, with which some servers open the listing, and looks what has become of it. */
  async function finish() {
    if (!listingId) return;
    setCheck('running');
    const { steps } = await complete({ listingId, onboardingScreenName: 'V2_YouAreLive' });
    // Not awaited, as nothing below depends on the user's data and the check shouldn't take longer
    // for it.
    void refreshUserCache();
    // Asked even if the completion failed, so that a retry can also bring a listing that didn't
    // load the first time.
    const latest = await askServer(client, getLiveListingDetails, variables);
    // Both have to succeed. A completed step with no later answer leaves the status unknown, and
    // an answer without the completed step may be out of date. `latest` itself isn't stored: the
    // screen goes on drawing `data` from its query.
    setCheck(steps && latest ? 'done' : 'failed');
  }
  // The effect event always calls the `finish` of the latest render, so the effect needs no
  // dependencies and runs on mount only. Listing `finish` as a dependency would send the
  // completion again after every render.
  const finishOnce = useEffectEvent(finish);
  // `void` drops the promise, which React would otherwise receive as the effect's cleanup.
  useEffect(() => void finishOnce(), []);

  const manage = () =>
    openView('host', {
      screen: 'ManageTab',
      params: { listingId: `${listingId}`, showHostingGuideIntro: true },
    });

  // There are two places for a retry, and they exclude each other: the card offers it when there
  // is no data, the first of the buttons when there is. The confetti waits for both focus and
  // data, so it isn't thrown over an empty card or behind another screen.
  return (
    <View style={styles.page}>
      <ScreenLayout
        leftType="none"
        rightType="Manage listing"
        rightPreset="primary"
        onRightPress={manage}
        backgroundColor="accent-600"
      >
        <SpacedContainerOnboardingV2>
          <ListingLiveCard
            loading={isPending}
            onRetry={error && !data ? finish : undefined}
            imageUrl={findCover(listing?.images)?.url}
            title={listing?.title ?? ''}
            subtitle={writePlaceAndGuests(listing)}
            priceLabel={writeStartingPrice(listing)}
          />
          <View style={[styles.words, isSmall && styles.tightWords]}>
            <Typography
              role="heading"
              variant="title"
              size={isSmall ? 'md' : 'xl'}
              weight="extrabold"
              color="white"
            >
              {`Congrats ${firstName ?? ''},\n${headline}`}
            </Typography>
            <Typography size={isSmall ? 'base' : 'lg'} weight="semibold" color="text-on-inverse-secondary">
              {description}
            </Typography>
          </View>
          <View style={styles.buttons}>
            {/* Without the listing, its card has the button. */}
            {isUncertain && data && (
              <Button {...outlined} onPress={finish}>
                Try again
              </Button>
            )}
            <Button
              {...outlined}
              leftIcon="key-filled"
              onPress={() => openStep('Onboarding_V2_GuestParking')}
            >
              Set up guest check-in
            </Button>
            <Button
              {...outlined}
              leftIcon="beach-ball"
              backgroundColor={colors['accent-700']}
              onPress={() => openStep('Onboarding_V2_WelcomeKit')}
            >
              Get the Lagunex Welcome Kit
            </Button>
          </View>
        </SpacedContainerOnboardingV2>
      </ScreenLayout>
      <Confetti from="top" isThrown={isFocused && !!data} />
    </View>
  );
}

export const OnboardingLive = forListing(Live);

/** Whether the listing's latest state is known. */
type Check = 'running' | 'done' | 'failed';

/**
 * Without isUncertain, no button to try again is shown among the others.
 */
type Words = { headline: string; description: string; isUncertain?: boolean };

/** Empty lines that reserve the place. */
const pending: Words = { headline: '\u00A0', description: '\u00A0\n\u00A0\n\u00A0' };

/**
 * The listing's own state goes before the check. A listing that is only live gets the full welcome
 * even if the check failed, and one that awaits approval never gets the words about checking. A
 * waitlisted one goes from "One moment" to either the plain description or the uncertain one.
 */
function describe(listing: PublishedListing, check: Check): Words {
  if (isOnlyLive(listing))
    return {
      headline: "You're live!",
      description:
        'Your space is now discoverable by guests in your area. Let’s get you ready for your first booking!',
    };
  const headline = writeOutcome(listing);
  // The loose comparison also covers undefined, which is what an empty listing gives. These are
  // the states that the completion may still change; for others, the check's result makes no
  // difference to the words.
  const mayStillOpen = listing.status == null || listing.status === ListingStatus.Waitlisted;
  if (check === 'done' || !mayStillOpen)
    return { headline, description: 'Let’s get you ready for your first booking!' };
  return check === 'running'
    ? { headline, description: 'One moment, we’re checking whether guests can find it.' }
    : { headline, description: 'We couldn’t check whether guests can find it yet.', isUncertain: true };
}

/**
 * `as const` keeps values such as 'xl' as literal types, which a plain object would widen to
 * string. Props written after the spread win, which is how the last button gets its own
 * background.
 */
const outlined = {
  size: 'xl',
  variant: 'outline',
  buttonStyle: 'capsule',
  fullWidth: true,
  labelColor: 'white',
  borderColor: colors['whiteAlpha-20'],
} as const;

/**
 * tightWords is applied after `words` on small screens: it replaces the vertical padding and keeps
 * the gap.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  words: { gap: presets[2], paddingVertical: presets[4] },
  tightWords: { paddingVertical: presets[3] },
  buttons: { gap: 12 },
});
