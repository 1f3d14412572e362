/*
 * Renders the first of three steps for messaging a listing's fans. The group selector writes the
 * choice to the fans store under the listing, and Continue reads it from there before handing the
 * listing ID to the promo code step. The selector is keyed by listing, so another listing mounts
 * it afresh and counts its fans anew.
 */
import { Button, ScreenLayout } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ScreenProps } from '@/core/navigation/routes';
import { fansStoreStore, messageTo, useFansStore } from '@/domain/hosting/fansStore';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { NoListingChosen } from '@/domain/listing-editors/NoListingChosen';
import { FansGroupSelector } from './FansGroupSelector';
import { FansIntroSheet } from './FansIntroSheet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /** Without a listing, the selected one. */
    FansChooseAudience: { listingId?: string } | undefined;
  }
}

/** The first step of a message to a listing's fans. */
export function FansChooseAudience({ navigation, route }: ScreenProps<'FansChooseAudience'>) {
  const selectedId = useHostAnalyticsStore((state) => state.selectedListingId);
  // The route wins over the selected listing, so a message can be begun for a listing that isn't
  // selected.
  const listingId = route.params?.listingId ?? selectedId ?? undefined;
  // False until the selector has counted the fans and preselected groups, which keeps Continue
  // disabled during loading and after a failed load.
  const hasChosen = useFansStore((state) => messageTo(listingId)(state).guestTypes.length > 0);

  function close() {
    SegmentService.client?.hostMarketingCloseFansMessages({ listingId });
    navigation.goBack();
  }

  function proceed() {
    if (!listingId) return;
    // Read at the press, not at render; the event gets its own copy of the array.
    const { guestTypes } = messageTo(listingId)(fansStoreStore.getState());
    SegmentService.client?.fansSelectCTAPressed({ selectedFansGroup: [...guestTypes] });
    navigation.navigate('FansChoosePromoCode', { listingId });
  }

  return (
    <ScreenLayout
      headerPreset="largeBold"
      leftType="close"
      onLeftPress={close}
      breadcrumbTitle="Step 1/3"
      title="Select which Fan Group you'd like to message"
      subtitle="You can use this feature to keep your fans updated, get more bookings and increase Guest love!"
      addHorizontalSpacing
      error={!listingId}
      errorComponent={<NoListingChosen />}
      footer={
        <LinedFooter>
          <Button preset="fullWidthPrimary" text="Continue" disabled={!hasChosen} onPress={proceed} />
        </LinedFooter>
      }
    >
      {listingId && <FansGroupSelector key={listingId} listingId={listingId} />}
      <FansIntroSheet />
    </ScreenLayout>
  );
}
