/*
 * Gives the hub its two ways to leave for another place: the target of a row or notification, and
 * the Instagram settings. Both first put the hub's listing into the stores and then navigate. For
 * a target, `navigateFromTargetScreen` makes the choice and calls back into the sheets or into
 * `setIdempotencyKey`, which records the key and then reloads the open hubs.
 */
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useProTab } from '@/core/stores/appStore';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { applyHostSelectedListingToStores } from '@/domain/hosting/selected-listing/hostSelectedListing';
import { getManageListing, setIdempotencyKeyMutation } from './manageListingDocuments';
import { navigateFromTargetScreen, type TargetOptions } from './navigateFromTargetScreen';

type Target = Pick<TargetOptions, 'targetScreen' | 'idempotencyKey' | 'customUrl'>;

type Sheets = {
  openGuide(): void;
  openSpringRelease(): void;
  openWorldCup(): void;
};

export type HubTargets = ReturnType<typeof useHubTargets>;

/** Opens what a row or a notification of the hub stands for, for the listing that the hub shows. */
export function useHubTargets(listing: HostListing, { openGuide, openSpringRelease, openWorldCup }: Sheets) {
  const client = useApolloClient();
  const navigation = useAppNavigation();
  const isProTab = useProTab();
  const isEarningsV2Enabled = useFeatureFlag(FeatureFlags.EARNINGS_V2);
  const [recordKey] = useMutation(setIdempotencyKeyMutation, ownErrors);

  /** Some screens read their listing from the stores, which may hold another one. */
  const enterListing = () => applyHostSelectedListingToStores(client, listing.id, { listings: [listing] });

  /** Open hubs reload the listing, or another one would open the same notification by itself again. */
  async function setIdempotencyKey(call: Parameters<typeof recordKey>[0]) {
    const { error } = await recordKey(call);
    // An error in the result skips the reload, since nothing was recorded. If either step rejects,
    // `navigateFromTargetScreen` swallows it, and the target opens regardless.
    if (!error) await refetchOpenQueries(client, [getManageListing]);
  }

  function openManageTarget({ targetScreen, idempotencyKey, customUrl }: Target) {
    // Has to come before the navigation, so that the screen which opens finds this listing in the
    // stores.
    enterListing();
    const isKnown = navigateFromTargetScreen({
      targetScreen,
      idempotencyKey,
      customUrl,
      selectedListingId: listing.id,
      selectedListing: listing,
      navigation,
      setIdempotencyKey,
      isProTab,
      onHostGuide: openGuide,
      onPopupSpringRelease: openSpringRelease,
      onPopupWorldCup: openWorldCup,
      isEarningsV2Enabled,
    });
    // A target that is missing or not known here leads to the guide, so the press still does
    // something. A known target that could not open, such as `CustomUrl` without a usable address,
    // returns true and leaves the guide closed.
    if (!isKnown) openGuide();
  }

  function openInstagram() {
    enterListing();
    navigation.navigate('ListingInstagramSettingsScreen', { listingId: listing.id });
  }

  return { openManageTarget, openInstagram };
}
