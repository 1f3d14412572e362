/*
 * Shows the card for abandon cart discounts of the selected listing, and mounts the sheet that may
 * suggest them. One settings result feeds both the badge and the opening of the offer, so the two
 * work from the same answer.
 */
import { MarketingTabSectionCta } from '@/domain/hosting/marketing/MarketingTabSectionCta';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useAbandonCartSettings } from '@/domain/hosting/useAbandonCartSettings';
import { useOpenCartOffer } from '@/domain/hosting/useOpenCartOffer';
import { FansAbandonCartPromptSheet } from './FansAbandonCartPromptSheet';

export function AbandonCartCta() {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId) ?? undefined;
  const offer = useAbandonCartSettings({ listingId, fetchPolicy: 'cache-and-network' });
  const { currentSettings, settingsLoading } = offer;
  const [open, isOpening] = useOpenCartOffer(listingId, offer);
  // Undefined means that no answer has come, while null is an answer: the listing has no offer.
  // Null therefore gives isActive false, and undefined leaves it undefined. The badge is left out
  // only when the settings are unknown and no longer loading, as after a failed load.
  const isUnknown = currentSettings === undefined;
  const isActive = isUnknown ? undefined : !!currentSettings?.isActive;

  return (
    <>
      <MarketingTabSectionCta
        icon="AbandonCartCta"
        title="Abandon cart discounts"
        subtitle="Send an automated discount and message when a lead doesn't convert at checkout"
        showBadge={!isUnknown || settingsLoading}
        isActive={isActive}
        busy={isOpening}
        onPress={open}
      />
      <FansAbandonCartPromptSheet listingId={listingId} />
    </>
  );
}
