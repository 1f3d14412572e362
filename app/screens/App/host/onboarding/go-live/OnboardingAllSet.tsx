/*
 * Shows the host what became of their listing once the go-live steps are done. The listing is
 * loaded by its id, and the card, the headline and the offer to share it are derived from that one
 * result. Its arrival also presents the sheet about third-party sites, and closing that sheet
 * throws the confetti. The footer and the list of next steps use the same share function, and the
 * ways out of the page lead through leaveForHostTabs.
 */
import { colors, presets, Text, Button as TextButton, Typography } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/button/Button';
import { GenericWave } from '@/components/decor/GenericWave';
import { useSubmit } from '@/components/form/useSubmit';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { findCover } from '@/components/image/findCover';
import { Confetti } from '@/components/motion/Confetti';
import { SpacedContainer } from '@/components/primitives/SpacedContainer';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { GetListingStartTimeQuery, GetListingStartTimeQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { leaveForHostTabs } from '@/core/onboarding/leaveOnboarding';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { useUserStore } from '@/core/stores/userStore';
import { ThirdPartySitesSheet } from '@/domain/hosting/ThirdPartySitesSheet';
import { ListingLiveCard } from '@/domain/listing-onboarding/listing-card/ListingLiveCard';
import { writePlace } from '@/domain/listing-onboarding/listing-card/listingCardTexts';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useStepBack } from '@/domain/listing-onboarding/steps/useStepBack';
import { isLiveOrPaused } from '@/domain/listings/ListingStatus';
import { listingImageFragment } from '@/domain/listings/listingFragments';
import { shareListing } from '@/domain/listings/shareListing';
import { InformationTip, type Tip } from './InformationTip';
import { writeOutcome, writeStartDate } from './writeOutcome';

/**
 * The route takes no params. The listing id reaches AllSet as a prop, from the forListing wrapper
 * around it.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    AllSet: undefined;
  }
}

function AllSet({ listingId }: ListingStepProps) {
  // Stepping back takes the same way out as "Continue to next steps", so the host doesn't land in
  // a step that is already done.
  useStepBack(leaveForHostTabs);
  // The layout below is given only the left and right safe edges, so that the coloured wave can
  // reach the top of the screen. The top inset is therefore added to the card's padding by hand.
  const { top } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  // Set when the sheet is dismissed and not set back afterwards. Confetti gets it as its signal.
  const [hasAnswered, setHasAnswered] = useState(false);
  // The id is text elsewhere, but the query declares an Int!, hence Number(). Without an id the
  // query is skipped, since Number(undefined) would be NaN, which is no valid Int.
  const { data, loading, reload } = useFormQuery(getListingStartTime, {
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  const hasLoaded = !!data;
  // The effect depends on a boolean and not on the data itself. A reload that brings a new data
  // object leaves it true, so a sheet that the host has closed isn't presented again.
  useEffect(() => {
    if (hasLoaded) sheet.current?.present();
  }, [hasLoaded]);
  const listing = data?.myPool;
  // Undefined until the listing has loaded. The card shows this text in any case, while the
  // headline uses it only if writeStartDate has nothing to write: with a start date, the headline
  // says that the date is set and leaves the details to the card.
  const outcome = listing && writeOutcome(listing);
  // Until the listing has loaded, an empty line reserves the place.
  const news = listing && writeStartDate(listing) ? 'Your start date is set.' : (outcome ?? '\u00A0');
  // Nobody else can open the page of a listing that is being reviewed.
  const canShare = !listing || isLiveOrPaused(listing);

  // Loads the user again, who has just become a host.
  useEffect(() => void refreshUserCache(), []);

  // The button is already there while the listing loads, so the share may have to do with the id
  // and an empty object. The host is taken to the tabs only if shareListing reports success and
  // this page is still in front. Otherwise a late answer would pull them away from wherever they
  // went in the meantime.
  const [share] = useSubmit(async (isInFront) => {
    if ((await shareListing(`${listingId}`, listing ?? {})) && isInFront()) leaveForHostTabs();
  });

  return (
    <View style={styles.page}>
      <ScreenLayout
        hideHeader
        safeAreaProps={{ edges: ['left', 'right'] }}
        footer={
          <LinedFooter>
            <Button preset="fullWidthPrimary" text="Continue to next steps" onPress={leaveForHostTabs} />
            {canShare && (
              <TextButton variant="ghost" fullWidth underline onPress={share}>
                Share my listing
              </TextButton>
            )}
          </LinedFooter>
        }
      >
        <GenericWave disableTop fillColor={colors['accent-100']}>
          <LagunexSvg icon="ConfettiLeft" width={120} height={150} style={[styles.corner, styles.left]} />
          <LagunexSvg icon="ConfettiRight" width={120} height={150} style={[styles.corner, styles.right]} />
          <View style={[styles.card, { paddingTop: top + presets[6] }]}>
            <ListingLiveCard
              imageHeight={160}
              loading={loading}
              onRetry={listing ? undefined : reload}
              imageUrl={findCover(listing?.images)?.url}
              title={listing?.title ?? ''}
              subtitle={writePlace(listing)}
            >
              <View style={styles.start}>
                <LagunexSvg icon="CalendarCheck" width={20} height={20} color={colors['accent-500']} />
                <Typography weight="semibold" color="text-accent" style={styles.startWords}>
                  {outcome}
                </Typography>
              </View>
            </ListingLiveCard>
          </View>
        </GenericWave>
        <SpacedContainer>
          <View style={styles.words}>
            <Text role="heading" preset="title-2" style={styles.heading}>
              {`Congrats!\n${news}`}
            </Text>
            <NextSteps onShare={canShare ? share : undefined} />
          </View>
        </SpacedContainer>
      </ScreenLayout>
      <Confetti isThrown={hasAnswered} />
      <ThirdPartySitesSheet
        sheetRef={sheet}
        isOnboarding
        listingId={Number(listingId)}
        onDismiss={() => setHasAnswered(true)}
      />
    </View>
  );
}

export const OnboardingAllSet = forListing(AllSet);

/**
 * The loaded listing is handed whole to writeOutcome, writeStartDate, isLiveOrPaused and
 * writePlace, so check those before removing a field here. The interpolated fragment has to stay
 * as long as the query spreads ...Image, because a spread without its definition makes the
 * document invalid.
 */
const getListingStartTime: TypedDocumentNode<GetListingStartTimeQuery, GetListingStartTimeQueryVariables> =
  gql`
  query getListingStartTime($id: Int!) {
    myPool(id: $id) {
      id
      title
      pause_end
      time_zone
      stealth_mode
      status
      city
      state
      country_code
      images {
        ...Image
      }
    }
  }
  ${listingImageFragment}
`;

const PERFECT: Tip = {
  title: 'Perfect your listing 🧑‍🎨🎨',
  description: 'Get booked quicker when you describe the features and amenities of your space.',
};

const CONNECT: Tip = {
  title: '💰 Connect your bank for fast payments!',
  description: 'Verify your ID and connect your Stripe account to get paid from your bookings.',
};

/**
 * Has no linkAction of its own, because the share function exists only while the page is mounted.
 * NextSteps adds it to a copy and leaves this constant unchanged.
 */
const SHARE: Tip = {
  title: 'Make your listing viral! ❤️',
  description:
    'Share {linkInline} with friends and post it on social media to get your first bookings & reviews quickly!',
  linkString: 'the link to your listing',
};

/**
 * Without onShare, the tip about sharing is left out altogether, so a listing that can't be shared
 * yet doesn't advertise its link.
 */
function NextSteps({ onShare }: { onShare?(): void }) {
  const canBePaid = useUserStore((state) => state.userHasStripeConnectedAccount());
  // The numbers are given after the tips have been picked, so they have no gaps. With a connected
  // account, sharing is step 2, right after PERFECT. Without one, CONNECT comes in between and
  // sharing becomes step 3.
  const tips = [
    PERFECT,
    ...(canBePaid ? [] : [CONNECT]),
    ...(onShare ? [{ ...SHARE, linkAction: onShare }] : []),
  ];

  return (
    <View style={styles.steps}>
      <Text role="heading" preset="headline">
        Your next steps:
      </Text>
      <InformationTip tips={tips.map((tip, index) => ({ ...tip, step: index + 1 }))} />
    </View>
  );
}

/**
 * The two confetti corners are positioned absolutely, so they take no room in the wave. The card
 * comes after them in the tree and is therefore painted over them.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  corner: { position: 'absolute', top: 0 },
  left: { left: 0 },
  right: { right: 0 },
  card: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[4] },
  words: { gap: presets[4], paddingTop: presets[3], paddingBottom: presets[4] },
  start: { flexDirection: 'row', alignItems: 'center', gap: presets[2], marginTop: presets[2] },
  startWords: { flex: 1 },
  heading: { textAlign: 'center' },
  steps: { gap: presets[3] },
});
