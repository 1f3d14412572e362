/*
 * Shows the card for weekday discounts with a badge that tells whether the selected listing has
 * any. The discounts are read from the listing and read again when the host returns, because the
 * form that changes them is another screen. The card can be pressed at any time, whatever became
 * of the query.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { MarketingTabSectionCta } from '@/domain/hosting/marketing/MarketingTabSectionCta';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { getListingDetailsForOffpeakDiscounts } from '@/domain/listing-promotions/promotionDocuments';

export function WeekdayDiscountsCta() {
  const { navigate } = useAppNavigation();
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId) ?? undefined;
  const { data, error, reload } = useQuery(getListingDetailsForOffpeakDiscounts, {
    variables: { id: Number(listingId) },
    skip: !listingId,
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });
  // Serves both the return to this screen and the form's back action. Without a listing the id
  // would be NaN, so nothing is asked.
  function renew() {
    if (listingId) reload();
  }
  useOnReturn(renew);
  // A failed refresh behind known data does not count: the badge goes only when there is nothing
  // to judge by. While data is undefined, isActive is undefined too, and not false.
  const hasFailed = !!error && !data;

  function open() {
    // The event needs a listing, the navigation does not.
    if (listingId) SegmentService.client?.hostPressedAddWeekdayDiscount({ id: listingId });
    navigate('OffPeakDiscounts', {
      listingId,
      goBackOnSave: true,
      onBackAction: renew,
    });
  }

  return (
    <MarketingTabSectionCta
      icon="WeeklyDiscountsCta"
      title="Weekday discounts"
      subtitle="Attract more guests when your space is utilized the least"
      showBadge={!!listingId && !hasFailed}
      isActive={data && !!data.poolPublic?.discount_days?.some((day) => day.discount_percentage > 0)}
      onPress={open}
    />
  );
}
