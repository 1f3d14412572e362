/*
 * Lists the promo codes of a listing that are worth sharing and moves on as soon as one is tapped,
 * without a separate button to continue. The choice is kept in the fans store under the listing,
 * where the last step reads it and where this one finds it again when the host comes back. A code
 * can also be created from here, in screens opened above the flow.
 */
import { StackActions } from '@react-navigation/native';
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, ListNotice, LongList, ScreenLayout } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { HostPressedCreatePromoCodeEnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { fansStoreStore, messageTo, useFansStore } from '@/domain/hosting/fansStore';
import { PromoCodeListItem, PromoCodeListingStyle } from '@/domain/hosting/promo-codes/PromoCodeListItem';
import { PromoCodesSkeleton } from '@/domain/hosting/promo-codes/PromoCodesSkeleton';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { reachesFurther } from '@/domain/hosting/promo-codes/reachesFurther';
import { useLoadPromoCodes } from '@/domain/hosting/promo-codes/useLoadPromoCodes';
import { forChosenFans } from './forChosenFans';

/**
 * The listing ID is required, unlike in the first step: there is no falling back to the selected
 * listing from here on.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FansChoosePromoCode: { listingId: string };
  }
}

/** The second step of a message to fans. */
export const FansChoosePromoCode = forChosenFans(PromoCodeChoice);

/**
 * Has to stay a function declaration: it is used above while the module loads, which works only
 * because declarations are hoisted.
 */
function PromoCodeChoice({ listingId }: { listingId: string }) {
  const chosenId = useFansStore((state) => messageTo(listingId)(state).promoCode?.id);
  const { codes, loading, retry } = useLoadPromoCodes(listingId);

  // Stored before navigating, since the next step gets only the listing ID and takes the code from
  // the store.
  function choose(promoCode: ListingPromocode) {
    fansStoreStore.getState().change(listingId, { promoCode });
    RootNavigation.navigate('FansPromoMessage', { listingId });
  }

  // Codes come first, so a list that is there stays on screen during a reload; the skeleton needs
  // loading without codes, and neither means failure. A listed code must be valid and reach
  // further: in the tests 10 percent with 73 hours left is offered, but not 5 percent, nor 71
  // hours.
  return (
    <ScreenLayout
      headerPreset="largeBold"
      breadcrumbTitle="Step 2/3"
      title="Select a promo you'd like to share"
      preset="fixed"
      addHorizontalSpacing
      footer={
        <LinedFooter>
          <Button
            preset="fullWidthInverse"
            text="Create a new promo code"
            onPress={() => createCode(listingId)}
          />
        </LinedFooter>
      }
    >
      {codes ? (
        <LongList
          data={codes.filter((code) => code.isValid && reachesFurther(code))}
          extraData={chosenId}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <PromoCodeListItem
              promo={item}
              isShowingExpired={false}
              selected={item.id === chosenId}
              style={PromoCodeListingStyle.Boxed}
              onItemTapped={choose}
            />
          )}
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={<ListNotice picture="EmptyList" title="You have no active promo codes" />}
          showsVerticalScrollIndicator={false}
        />
      ) : loading ? (
        <PromoCodesSkeleton isBoxed />
      ) : (
        <FailedPageContext value>
          <LoadFailure message="We couldn’t load your promo codes." onRetry={retry} />
        </FailedPageContext>
      )}
    </ScreenLayout>
  );
}

function createCode(listingId: string) {
  const enteredFrom = HostPressedCreatePromoCodeEnteredFrom.Fans;
  SegmentService.client?.hostPressedCreatePromoCode({ enteredFrom, listingId });
  // Pushed, since going to codes that are already open would drop the steps above them.
  const openAbove = StackActions.push('PromoCodesManagement', {
    listingId,
    screen: 'CreatePromoCode',
    goBackToPreviousScreen: true,
    shouldTrack: true,
    minDaysAway: 3,
    minDiscount: 10,
    title: 'Create a promo code you’d like to share',
    isFansPromoFlow: true,
    fromScreen: enteredFrom,
  });
  RootNavigation.dispatch(openAbove);
}

/**
 * Kept outside the component, so the list gets the same separator type on each render instead of
 * remounting it.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { height: presets[2] } });
