import { HostPressedAddAbandonCartDiscountEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { MarketingTabSectionCta } from '@/domain/hosting/marketing/MarketingTabSectionCta';
import { usePressOnceKnown } from '@/domain/hosting/marketing/usePressOnceKnown';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useAbandonCartSettings } from '@/domain/hosting/useAbandonCartSettings';
import { FansAbandonCartPromptSheet } from './FansAbandonCartPromptSheet';

export function AbandonCartCta() {
  const { navigate } = useAppNavigation();
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId) ?? undefined;
  const { currentSettings, settingsLoading, fetchSettings } = useAbandonCartSettings({
    listingId,
    fetchPolicy: 'cache-and-network',
  });
  useOnReturn(() => listingId && fetchSettings());
  const isUnknown = currentSettings === undefined;
  const isActive = isUnknown ? undefined : !!currentSettings?.isActive;

  const { press, isWaiting } = usePressOnceKnown(!isUnknown || !settingsLoading, () => {
    SegmentService.client?.hostPressedAddAbandonCartDiscount({ enteredFrom: EnteredFrom.Marketing });
    navigate(isActive ? 'AbandonCartForm' : 'AbandonCartIntro');
  });

  return (
    <>
      <MarketingTabSectionCta
        icon="AbandonCartCta"
        title="Abandon cart discounts"
        subtitle="Send an automated discount and message when a lead doesn't convert at checkout"
        showBadge={!isUnknown || settingsLoading}
        isActive={isActive}
        busy={isWaiting}
        onPress={press}
      />
      <FansAbandonCartPromptSheet />
    </>
  );
}
