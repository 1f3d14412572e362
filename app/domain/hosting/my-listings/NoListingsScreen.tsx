/*
 * Offers a host with nothing to manage two ways on: finishing a listing, or switching to the guest
 * view. The listing's onboarding steps are loaded first and decide whether the finish button
 * appears. A press on it loads the steps again and, depending on the fresh answer, either reports
 * the listing as completed or rebuilds the onboarding's history at the right step.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, LagunexSvg, SkeletonLoader, useSubmit } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { HostAdditionalPoolDetailsEnteredEnteredFrom } from '@/core/analytics/plan/enums';
import { findListingType } from '@/core/graphql/findListingType';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { openView } from '@/core/links/linkNavigation';
import { tellCompleted } from '@/core/onboarding/tellCompleted';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { tellUndone } from '@/core/toast/tellRefusal';
import { getListingOnboardingScreens } from '@/domain/listing-onboarding/onboardingScreenDocuments';
import { continueOnboardingWithHistory } from '@/domain/listing-onboarding/resume/continueOnboardingWithHistory';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import { HostTabLayout } from './HostTabLayout';
import type { HostListing } from './myPrivateListing';

type Props = {
  /** An unfinished listing to go on with. */
  listing?: HostListing;
};

/** Shown instead of a host's view that has no listing to show. */
export function NoListingsScreen({ listing }: Props) {
  const client = useApolloClient();
  const onboardingV2 = useOnboardingV2();
  // `skip` keeps the empty id from being sent when there is no listing. The steps come from the
  // network, as a cached list could still show a step as open that has since been completed.
  const { data, loading, refetch } = useQuery(getListingOnboardingScreens, {
    variables: {
      input: {
        listingId: listing?.id ?? '',
        requestAvailabilityScreen: true,
        requestVerificationScreen: true,
        onboardingV2,
      },
    },
    skip: !listing,
    fetchPolicy: 'network-only',
    context: { skipGenericErrorHandler: true },
  });
  // Undefined without a listing, before the answer and after a failed load. A failure therefore
  // leaves the finish button in place, whereas an empty list takes it away, since `some` finds
  // nothing in it.
  const steps = data?.listingOnboardingScreens.listingOnboardingScreens;
  // A listing that was turned down has no step left.
  const isFinishable = !!listing && (!steps || steps.some(({ isCompleted }) => !isCompleted));

  const [finish, isOpening] = useSubmit(async (isInFront) => {
    // Narrows the type for the code below; the button is not drawn without a listing.
    if (!listing) return;
    // A change of the host's can have opened a step again since this screen was drawn.
    const latest = await refetch().catch(() => undefined);
    // The host may have left while the steps were loading. Going on would then replace the screen
    // they have moved to.
    if (!isInFront()) return;
    const latestSteps = latest?.data?.listingOnboardingScreens.listingOnboardingScreens;
    // A failed refetch leaves `latestSteps` undefined, so this test does not pass and the
    // onboarding goes on without a list. An empty list does pass, as `every` is true for it, in
    // line with `isFinishable`.
    if (latestSteps?.every(({ isCompleted }) => isCompleted)) {
      tellCompleted();
      // Not awaited: the button stops loading without waiting for the renewed listing.
      void refreshHostListing(client, listing.id);
      return;
    }
    // The kind is looked up by `findListingType` rather than passed on as the server names it; an
    // unknown one, such as "other", goes on as undefined.
    const done = continueOnboardingWithHistory(
      latestSteps,
      listing.id,
      findListingType(listing.listingType),
      HostAdditionalPoolDetailsEnteredEnteredFrom.NoListingsScreen,
    );
    tellUndone({ done });
  });

  // One placeholder stands for both buttons while loading. Until the steps are known
  // `isFinishable` is true for any listing, so the finish button would otherwise flash up for one
  // that has no step left.
  return (
    <HostTabLayout title="Hosting" addHorizontalSpacing>
      <View style={styles.content}>
        <LagunexSvg icon="ListingEmptyState" />
        <CentredText preset="title-3" weight="regular" style={styles.words}>
          {wordForSpace(
            'View insights, earnings, and get performance tips when your pool is listed',
            readListingType(listing),
          )}
        </CentredText>
        {loading ? (
          <SkeletonLoader width={200} height={BUTTONS} style={styles.waiting} />
        ) : (
          <>
            {isFinishable && (
              <Button preset="mediumPrimary" text="Finish my listing" loading={isOpening} onPress={finish} />
            )}
            <Button
              preset="linkInline4"
              text={isFinishable ? 'Or, switch to guest view' : 'Switch to guest view'}
              onPress={() => openView('guest', { screen: 'ExploreTab' })}
            />
          </>
        )}
      </View>
    </HostTabLayout>
  );
}

/** The height of both buttons. */
const BUTTONS = 96;

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: presets[4] },
  words: { maxWidth: 320 },
  waiting: { borderRadius: radius.lg },
});
