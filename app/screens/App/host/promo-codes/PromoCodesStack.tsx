/*
 * Loads the promo codes of one listing and then hosts all the screens that work with them.
 * `PromoCodesStack` settles which listing is meant, and `CodesOfListing` shows a skeleton, a
 * failure or the navigator, depending on how the load stands. The loaded codes reach the screens
 * in two ways: as initial params, and through a context that follows later changes. The options of
 * the route are copied into the params of each screen, which is how the form at the end of a path
 * still knows where to go after saving.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { presets, radius } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenLayout as ListLayout, SkeletonLoader } from '@/components';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import {
  HostPressedCreatePromoCodeEnteredFrom as CreateFrom,
  HostPressedManagePromoCodeEnteredFrom as ManageFrom,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ScreenProps } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { PromoCodesSkeleton } from '@/domain/hosting/promo-codes/PromoCodesSkeleton';
import { useLoadPromoCodes } from '@/domain/hosting/promo-codes/useLoadPromoCodes';
import { NoListingChosen } from '@/domain/listing-editors/NoListingChosen';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { HeadingSkeleton } from '@/domain/listing-onboarding/frame/HeadingSkeleton';
import { StepSkeleton } from '@/domain/listing-onboarding/frame/StepSkeleton';
import type { PromoCodesRoutes } from './PromoCodesRoutes';
import { PromoCodesContext } from './useListingPromoCodes';

type Props = ScreenProps<'PromoCodesManagement'>;

const Stack = createNativeStackNavigator<PromoCodesRoutes>();

/** The promo codes of one listing, from the first to the one that is featured. */
export function PromoCodesStack(props: Props) {
  const listingId = useEditedListingId(props.route.params?.listingId);
  // The key remounts everything when the listing changes. Without it, open screens would keep the
  // initial params of the listing before.
  if (listingId) return <CodesOfListing {...props} key={listingId} listingId={listingId} />;
  return (
    <ScreenLayout addHorizontalSpacing>
      <NoListingChosen />
    </ScreenLayout>
  );
}

function CodesOfListing({ route, navigation, listingId }: Props & { listingId: string }) {
  const {
    shouldTrack,
    fromScreen,
    screenToNavigateOnSave,
    goBackToPreviousScreen,
    minDaysAway,
    minDiscount,
    isFansPromoFlow,
    title,
  } = route.params ?? {};
  const { codes, loading, retry } = useLoadPromoCodes(listingId);
  // An empty list counts as loaded, because it is the answer for a listing without codes.
  const isLoaded = !!codes;

  // An effect event reads the newest codes and origin without making the effect run again when
  // they change.
  const trackEntry = useEffectEvent(() => {
    trackPromoCodesEntered({ listingId, fromScreen, hasCodes: !!codes?.length });
    // Clearing the flag keeps one entry from being counted twice. A later navigation that sets it
    // again is counted anew.
    navigation.setParams({ shouldTrack: false });
  });
  // Waits for the codes, as the kind of event depends on whether there are any.
  useEffect(() => {
    if (shouldTrack && isLoaded) trackEntry();
  }, [shouldTrack, isLoaded]);

  // Codes that are there win over `loading`, so a reload in the background doesn't tear down the
  // navigator and the screens open in it.
  if (!codes && loading) return <CodesLoading isList={!route.params?.screen} />;
  if (!codes) {
    return (
      <ScreenLayout addHorizontalSpacing>
        <FailedPageContext value>
          <LoadFailure message="We couldn't load your promo codes." onRetry={retry} />
        </FailedPageContext>
      </ScreenLayout>
    );
  }

  // Initial params are merged under those that a navigation passes, so these hold unless a screen
  // is given its own.
  const common = {
    selectedListingId: listingId,
    fromScreen,
    screenToNavigateOnSave,
    goBackToPreviousScreen,
    minDaysAway,
    minDiscount,
    isFansPromoFlow,
    title,
  };

  // The first screen registered is the one that opens when none is asked for: the intro without
  // codes, otherwise the list. Once the first code is in `codes`, the intro is no longer
  // registered and drops out of the stack. Each `getComponent` loads its module only when that
  // screen is first rendered.
  return (
    <PromoCodesContext value={codes}>
      <Stack.Navigator
        {...stackDefaults}
        screenOptions={{ ...stackDefaults.screenOptions, gestureEnabled: true }}
      >
        {codes.length === 0 && (
          <Stack.Screen
            name="PromoCodesIntro"
            getComponent={() => require('./PromoCodesIntroScreen').PromoCodesIntroScreen}
            initialParams={common}
          />
        )}
        <Stack.Screen
          name="PromoCodesList"
          getComponent={() => require('./PromoCodesListScreen').PromoCodesListScreen}
          initialParams={{ ...common, incomingCodes: codes }}
        />
        <Stack.Screen
          name="CreatePromoCode"
          getComponent={() => require('./create/CreatePromoCodeScreen').CreatePromoCodeScreen}
          initialParams={common}
        />
        <Stack.Screen
          name="PromoCodeDetail"
          getComponent={() => require('./PromoCodeDetailScreen').PromoCodeDetailScreen}
          initialParams={{ ...common, codes }}
        />
        <Stack.Screen
          name="FeaturedPromoEducation"
          getComponent={() => require('./featured/FeaturedPromoEducationScreen').FeaturedPromoEducationScreen}
          initialParams={{ ...common, listingId, codes }}
        />
        <Stack.Screen
          name="FeaturedPromoCodeSelection"
          getComponent={() =>
            require('./featured/FeaturedPromoCodeSelectionScreen').FeaturedPromoCodeSelectionScreen
          }
          initialParams={{ ...common, listingId, availablePromoCodes: codes }}
        />
        <Stack.Screen
          name="FeaturedPromoCodeMessage"
          getComponent={() =>
            require('./featured/FeaturedPromoCodeMessageScreen').FeaturedPromoCodeMessageScreen
          }
          initialParams={{ ...common, listingId }}
        />
      </Stack.Navigator>
    </PromoCodesContext>
  );
}

/** In the shape of the screen that opens first. */
const CodesLoading = ({ isList }: { isList: boolean }) => (
  <ListLayout
    headerPreset="largeBold"
    title={isList ? 'Your promo codes' : undefined}
    subtitle={isList ? undefined : <HeadingSkeleton />}
    addHorizontalSpacing
  >
    {isList ? (
      <>
        <SkeletonLoader height={52} style={styles.tabs} />
        <PromoCodesSkeleton />
      </>
    ) : (
      <StepSkeleton />
    )}
  </ListLayout>
);

type Entry = { listingId: string; fromScreen: CreateFrom | undefined; hasCodes: boolean };

/**
 * With codes, the entry counts as managing them, otherwise as creating one. When managing,
 * `Manage` is reported as `Marketing`, and everything else, a missing origin included, as
 * `HostSettings`.
 */
function trackPromoCodesEntered({ listingId, fromScreen, hasCodes }: Entry) {
  if (hasCodes) {
    SegmentService.client?.hostPressedManagePromoCode({
      listingId: Number(listingId),
      enteredFrom: fromScreen === CreateFrom.Manage ? ManageFrom.Marketing : ManageFrom.HostSettings,
    });
  } else {
    SegmentService.client?.hostPressedCreatePromoCode({ listingId, enteredFrom: fromScreen });
  }
}

const styles = StyleSheet.create({
  tabs: { marginTop: presets[2], marginBottom: presets[1], borderRadius: radius.full },
});
