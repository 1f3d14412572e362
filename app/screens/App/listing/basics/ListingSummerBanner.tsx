/*
 * Separates the facts above from the host below, either with a thin line or with a banner about
 * the season. The record's should_show_guest_banner flag chooses between them. In the banner, the
 * kind of space shapes the wording, and a link lets guests write to the host with the planned
 * visit attached. Owners looking at their own listing get the text without the link.
 */
import { colors, presets, radius, Text, TextGroup, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, verticalSpacing } from '@/components';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { ListingType } from '@/core/enums/listing';
import { useIsMe } from '@/domain/account/useIsMe';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { useContactHost } from '@/screens/App/listing/host/useContactHost';

type Props = { listing: ListingRecord; bookingConfig: BookingConfig };

/** Before the season, it asks guests to make sure that the space is open. Otherwise it is only a line. */
export function ListingSummerBanner({ listing, bookingConfig }: Props) {
  const contactHost = useContactHost();
  // Both hooks come before the early return, so their order holds when the flag changes between
  // renders.
  const isMyOwn = useIsMe(listing.user?.id);
  if (!listing.should_show_guest_banner) return <View style={styles.line} />;
  // A listing without a type is worded as a pool. For a pool the sentence ends "it's open for
  // swimming."; for pickleball it ends "it's open." and the title drops the word "pool".
  const type = listing.listingType?.name ?? ListingType.pool;

  return (
    <View style={styles.banner}>
      <LagunexSvg icon="SummerOptIn" width={36} height={36} />
      <View style={styles.words}>
        <TextGroup preset="subheadline" color="secondary">
          <Text weight="bold">{wordForSpace("Let's kick off the pool season!", type)}</Text> This listing may
          have been closed for winter. Before booking, message the host to confirm it's open
          {type === ListingType.pool && ' for swimming'}.
        </TextGroup>
        {!isMyOwn && (
          <Touchable
            role="link"
            drawnHeight={22}
            onPress={() => contactHost({ ...bookingConfig, listing, autoFillMessage: true })}
            style={styles.link}
          >
            <Text preset="subheadline" weight="medium" color="blue" style={styles.underlined}>
              Message Host
            </Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * Line and banner share the same vertical margin, so the distance to the neighbours does not
 * depend on which one is shown.
 */
const styles = StyleSheet.create({
  line: { height: 1, marginVertical: verticalSpacing.large, backgroundColor: colors['border-secondary'] },
  banner: {
    flexDirection: 'row',
    gap: 12,
    marginVertical: verticalSpacing.large,
    padding: presets[3],
    borderRadius: radius.sm,
    backgroundColor: colors['accent-50'],
  },
  words: { flex: 1, gap: 2 },
  link: { alignSelf: 'flex-start' },
  underlined: { textDecorationLine: 'underline' },
});
