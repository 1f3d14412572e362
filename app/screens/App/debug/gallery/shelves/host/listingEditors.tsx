/*
 * Opens the editors of a real listing by route name, one button for each. The signed-in user's
 * listings come from a query, a dropdown picks one of them by id, and a single params object is
 * built from it for all the routes. A press first puts the listing in two stores, then navigates,
 * then restores the onboarding state for that id. Without a listing there is nothing to edit, so a
 * hint is shown instead.
 */
import { CommonActions } from '@react-navigation/native';
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, DropdownSelector } from '@/components';
import { findCover } from '@/components/image/findCover';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { PassType } from '@/core/enums/passes';
import { useQuery } from '@/core/graphql/hooks';
import type { RootRoutes } from '@/core/navigation/routes';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { useUserStore } from '@/core/stores/userStore';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { passesDefaults } from '@/domain/passes/host/passesDefaults';
import { getPricingScheme } from '@/domain/pricing/getPricingScheme';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

export const listingEditors: Exhibit[] = [
  {
    name: 'Listing editors',
    from: '@/screens/App/host',
    use: 'Opens every editor of a listing, in both generations, by its route.',
    Demo: Editors,
  },
];

/**
 * The satisfies clause checks each name against the app's routes, so a renamed or removed route
 * stops this list from compiling, while as const keeps the names as literals. Each name is also
 * its button's label and React key, so it may appear only once.
 */
const EDITORS = [
  'ManageListingScreen',
  'ManageListingScreenV2',
  'ManageProfileScreen',
  'ManageSpaceScreen',
  'ManagePoolPricingScreen',
  'ManageHostPreferences',
  'PreferencesRules',
  'GreetingAndAccess',
  'ListingInstagramSettingsScreen',
  'ListingPhotosScreen',
  'ListingVideosScreen',
  'ListingVideosScreenV2',
  'ListingProfileScreen',
  'ManageListingTitleDescription',
  'SpaceAmenities',
  'ManageHostServices',
  'Guests',
  'ManageGuestSettings',
  'TieredPricing',
  'ManagePoolPricingV2',
  'OffPeakDiscounts',
  'ManagePromotions',
  'ManageAutomatedMessagesV2',
  'ManageAdditionalSpacesAccess',
  'CalendarScreen',
  'AvailabilitySettings',
  'GeneralSettings',
  'ListingStatus',
  'PauseListing',
  'UnlistListing',
  'CancellationPolicy',
  'GoOffseason',
  'Onboarding_V2_GuestParking',
  'Onboarding_V2_GuestCheckin',
  'Onboarding_V2_GuestAccess',
  'Onboarding_V2_WelcomeKit',
  'PassSetup',
  'PassSetupDayTimeSelection',
  'PassSetupMaxHoursSelection',
  'PassSetupMaxGuestsSelection',
  'PassSetupAmenitySelection',
  'PassSetupPriceSelection',
  'PassSetupMessageInput',
  'PassSetupConfirmation',
  'PassSetupSuccess',
  'PassSummary',
  'MembershipSetup',
  'MembershipManagement',
  'MembershipMembers',
  'PoolPassesEntry',
  'PoolPassesIntro',
  'PoolPassesSelection',
  'MarketingPromotions',
  'PromoCodesManagement',
  'AbandonCartIntro',
  'AbandonCartForm',
  'FansChooseAudience',
] as const satisfies (keyof RootRoutes)[];

function Editors() {
  const navigation = useAppNavigation();
  const isSignedIn = useUserStore((state) => !!state.user);
  // The query is held back until a user is present, and it starts by itself once isSignedIn turns
  // true.
  const { data } = useQuery(myPools, { skip: !isSignedIn });
  const listings = data?.myPoolsQuery ?? [];
  // An empty array stands in for missing data, so this one test covers being signed out, a query
  // still on its way and a host with no listings. It also guarantees the first id that WithValue
  // starts from below.
  if (!listings[0]) return <Text color="secondary">Sign in as the demo host, who has listings to edit.</Text>;

  return (
    <WithValue initial={listings[0].id}>
      {(listingId, choose) => {
        // The dropdown deals in ids, so the listing is looked up again on each render and follows
        // fresh query data. It is undefined if the chosen id has left the list, which is why the
        // fields below are read with optional chaining.
        const listing = listings.find(({ id }) => id === listingId);
        // Every route gets this same object, so it has to hold the listing in each form that some
        // editor expects. For an id of '42', listingId, poolId and listing.id are '42', whereas
        // listingID is the number 42. A new editor that reads another name needs that name added
        // here.
        const params = {
          listingId,
          listingType: listing?.listingType?.name,
          pricingScheme: getPricingScheme(listing?.currentPoolPrice),
          enteredFrom: EnteredFrom.HostExistingListingManagement,
          // The listing's id, under the name that the availability screens read.
          poolId: listingId,
          isEditing: true,
          // And under the name that the pass screens read.
          listingID: Number(listingId),
          passType: PassType.WEEKDAY,
          config: passesDefaults.WEEKDAY,
          listing: { id: listingId, cover_image_url: findCover(listing?.images)?.url },
        };
        return (
          <View style={styles.editors}>
            <DropdownSelector
              data={listings.map(({ id, title }) => ({ value: id, label: title }))}
              onSelect={choose}
            />
            {EDITORS.map((name) => (
              <Button
                key={name}
                preset="fullWidthGhost"
                text={name}
                onPress={() => {
                  // As the manage hub does before it opens an editor.
                  if (listing) {
                    // Both stores are set before the dispatch, so an editor that reads them as it
                    // mounts finds this listing and not the one from an earlier press.
                    listingStore.getState().setSelectedListing(listing);
                    hostAnalyticsStore.getState().setSelectedListing(listing);
                  }
                  // The generic action accepts any route name with any params object. The typed
                  // navigate would want params matching each single route, which one object shared
                  // by the whole list cannot satisfy.
                  navigation.dispatch(CommonActions.navigate(name, params));
                  // Runs on every press, for routes outside the onboarding too, and does not
                  // depend on the listing having been found, since it needs only the id. Its entry
                  // point is the V2 value, unlike enteredFrom in the params.
                  onboardingStore
                    .getState()
                    .restoreOnboarding(listingId, undefined, [], EnteredFrom.HostExistingListingManagementV2);
                }}
              />
            ))}
          </View>
        );
      }}
    </WithValue>
  );
}

const styles = StyleSheet.create({ editors: { gap: presets[2] } });
