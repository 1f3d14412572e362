/*
 * Puts the notices a guest should read above the price, followed by a divider. The pricing scheme
 * of the listing's current pool price decides on the daily notice. The listing's advance notice,
 * held against the chosen day, start time and time zone, decides on the warning. The two are
 * independent, so both can appear together.
 */
import { presets, Spacer } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Divider, horizontalSpacing } from '@/components';
import { shouldShowAdvanceNoticeWarning } from '@/components/utils/time/shouldShowAdvanceNoticeWarning';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { AdvanceNotice } from '@/domain/price-breakdown/AdvanceNotice';
import { DailyBookingNotice } from '@/domain/price-breakdown/DailyBookingNotice';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';

type Props = { listing: BookedListing; selectedDate?: string; startTime?: number | null };

/** What to know before going on, above the price. */
export function WaveHeader({ listing, selectedDate, startTime }: Props) {
  const isDaily = pricingSchemeUtils.isDailyPricing(listing.currentPoolPrice?.pricing_scheme);
  const { shouldShow, warning } = shouldShowAdvanceNoticeWarning({
    advanceNotice: listing.advance_notice,
    date: selectedDate,
    startTime,
    timeZone: listing.time_zone,
  });
  // Without this return, a listing with neither notice would still draw the divider and its
  // spacing.
  if (!isDaily && !shouldShow) return null;

  return (
    <View style={styles.notices}>
      {isDaily && <DailyBookingNotice />}
      {shouldShow && !!warning && <AdvanceNotice warning={warning} />}
      <Divider />
      <Spacer height={1} />
    </View>
  );
}

const styles = StyleSheet.create({
  notices: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
