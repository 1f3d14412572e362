/*
 * Lays out the marketing page from cards that each load and open their own offer for the selected
 * listing. The page passes them nothing: they read the listing from the same store as it does. Its
 * own logic is one analytics event, sent when the page comes into view with a listing selected. An
 * optional header scrolls along with the content.
 */
import { presets, Typography } from 'korvane';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { HostPerfSwitchDashboardSwitchTo } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { Tips } from '@/domain/hosting/tips/Tips';
import { FeaturedPromoCta } from '@/screens/App/host/promo-codes/featured/FeaturedPromoCta';
import { AbandonCartCta } from './AbandonCartCta';
import { FansMessageCta } from './FansMessageCta';
import { MarketingGuides } from './MarketingGuides';
import { PromoCodesCta } from './PromoCodesCta';
import { WeekdayDiscountsCta } from './WeekdayDiscountsCta';

/** All with which a host can promote the selected listing, as a page that scrolls by itself. */
export function HostMarketingTab({ header }: { header?: ReactNode }) {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  // Needs both focus and a listing, so a page opened before the selection is counted once the
  // listing arrives.
  const isViewed = useIsScreenFocused() && !!listingId;
  // Reads the latest listing without making the effect depend on it. Changing from listing 1 to 2
  // while the page is in view sends nothing new, but leaving the screen and coming back does.
  const track = useEffectEvent(() => {
    const switchTo = HostPerfSwitchDashboardSwitchTo.Marketing;
    if (listingId) SegmentService.client?.hostPerfSwitchDashboard({ listingId, switchTo });
  });
  useEffect(() => {
    if (isViewed) track();
  }, [isViewed]);

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {header}
      <Section title="Boost bookings with promos!">
        <PromoCodesCta />
        <FeaturedPromoCta />
        <FansMessageCta />
      </Section>
      <Section title="More offers and discounts">
        <AbandonCartCta />
        <WeekdayDiscountsCta />
      </Section>
      <Tips type="Marketing" />
      <View style={styles.margins}>
        <MarketingGuides />
      </View>
    </ScrollView>
  );
}

/**
 * A heading over a group of cards, with the side margins that the scrolling page itself does not
 * set.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={[styles.section, styles.margins]}>
    <Typography role="heading" variant="title" size="base">
      {title}
    </Typography>
    {children}
  </View>
);

/**
 * The margins sit on the parts and not on the page, so the header and Tips can use the full width.
 */
const styles = StyleSheet.create({
  page: { gap: presets[5], paddingTop: presets[2], paddingBottom: presets[5] },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  section: { gap: presets[3] },
});
