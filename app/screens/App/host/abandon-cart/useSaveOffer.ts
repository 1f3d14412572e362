/*
 * Turns the form's offer into two actions, one that switches it on and one that switches it off.
 * Both record an event, send the complete offer with the wanted state, and open the listing's
 * marketing tab if the server accepted it and the screen is still in front.
 */
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ListingAbandonedCartSettingsPromoCodeAmountOffType as AmountOffType } from '@/core/enums/marketing';
import { tellRefusal } from '@/core/toast/tellRefusal';
import type { useAbandonCartSettings } from '@/domain/hosting/abandon-cart/useAbandonCartSettings';
import { openMarketingTab } from '@/domain/hosting/marketing/openMarketingTab';
import { type AbandonCartOffer, readOffer } from './abandonCartOffer';

type UpdateSettings = ReturnType<typeof useAbandonCartSettings>['updateSettings'];

/** Switches a listing's offer on or off, with all that the form holds, and leaves for the listing's marketing. */
export function useSaveOffer(listingId: string, offer: AbandonCartOffer, updateSettings: UpdateSettings) {
  const { amountOff, days, note } = readOffer(offer);
  // Shared by both events, which expect the days as text.
  const details = { amountOff, expireDays: String(days), listingId, note, promocodeId: 0 };

  // The caller states outright whether the offer is to be on, so pressing activate on a running
  // offer sends true again.
  async function save(isActive: boolean, isInFront: () => boolean) {
    const input = {
      listingId,
      promoCodeAmountOff: amountOff,
      promoCodeAmountOffType: AmountOffType.Percent,
      promoCodeDaysExpiresIn: days,
      message: note,
      isActive,
    };
    const { data, error } = await updateSettings({ variables: { input } });
    // An answer can arrive without settings in it. The data is then withheld from tellRefusal, so
    // that such an answer is not taken for a success.
    const saved = data?.updateListingAbandonedCartSettings.settings;
    if (!tellRefusal({ data: saved && data, error }) && isInFront()) await openMarketingTab(listingId);
  }

  // Recorded before the request, and so also when the save is refused.
  const [activate, isActivating] = useSubmit((isInFront) => {
    SegmentService.client?.hostPressedActivateAbandonCartDiscount(details);
    return save(true, isInFront);
  });
  const [deactivate, isDeactivating] = useSubmit((isInFront) => {
    SegmentService.client?.hostPressedDeactivateAbandonCartDiscount(details);
    return save(false, isInFront);
  });

  // One flag for both actions, so a form can block all its buttons while either is running.
  return { activate, deactivate, isSaving: isActivating || isDeactivating };
}
