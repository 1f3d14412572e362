/*
 * Draws a card for the selected listing and decides where a press on it leads. The listing's id
 * comes from the store, and a query for that id tells which way to go: a code that guests can use
 * opens the sheet in place, anything else leads to the education screen. A press that comes before
 * the query has an answer waits in `usePressOnceKnown`, and the card shows itself busy meanwhile.
 */
import { useRef } from 'react';
import type { SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { MarketingTabSectionCta } from '@/domain/hosting/marketing/MarketingTabSectionCta';
import { usePressOnceKnown } from '@/domain/hosting/marketing/usePressOnceKnown';
import { useWakeUpCard } from '@/domain/hosting/marketing/useWakeUpCard';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { FeaturedPromoSuccessSheet } from './FeaturedPromoSuccessSheet';
import { useFeaturedPromo } from './useFeaturedPromo';

/** Leads to showing a code on the selected listing, or to the one that is shown already. */
export function FeaturedPromoCta() {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  // The key mounts a new card for each listing, so the sheet's remembered code and a waiting press
  // never pass from one listing to the next.
  return listingId && <ListingsCta key={listingId} listingId={listingId} />;
}

function ListingsCta({ listingId }: { listingId: string }) {
  const { promo, isUnknown } = useFeaturedPromo(listingId);
  const { isNew, dismiss } = useWakeUpCard('Deals');
  const sheet = useRef<SheetHandle>(null);
  const { press, isWaiting } = usePressOnceKnown(!isUnknown, () => {
    // Also undefined when the listing's code is no longer valid, or when the query ended without
    // data. Both lead to the education screen.
    if (promo) sheet.current?.present();
    else
      RootNavigation.navigate('PromoCodesManagement', {
        listingId,
        screen: 'FeaturedPromoEducation',
        params: { listingId },
      });
  });

  function open() {
    dismiss();
    SegmentService.client?.hostPressedAddPromotionToListing({});
    // Shows the listing's code if it has one already.
    press();
  }

  return (
    <>
      <MarketingTabSectionCta
        icon="DealsCta"
        title="Display promos on your listing"
        subtitle="Also get added to the 'Deals' category."
        showNewBadge={isNew}
        busy={isWaiting}
        onPress={open}
      />
      <FeaturedPromoSuccessSheet
        forwardRef={sheet}
        listingId={listingId}
        promo={promo}
        closeModal={() => sheet.current?.close()}
        navigateOnClose={false}
      />
    </>
  );
}
