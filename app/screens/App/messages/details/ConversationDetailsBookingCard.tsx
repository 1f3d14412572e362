/*
 * Draws a booking as a row: the listing's cover picture, and beside it the title, a caption and a
 * pressable line that leads on. Wording, colour choice and kind of that line come ready from
 * `bookingDisplayData`, so the card only builds the caption and picks the matching shades. A press
 * is handed to `onBookingCTAPress`, and just that line answers to it, not the picture or the
 * title.
 */
import { colors, presets, shadows, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, ResponsiveImage } from '@/components';
import { findCover } from '@/components/image/findCover';
import { writeInstant } from '@/components/utils/time/writeTime';
import type { InquiredBooking } from '@/screens/App/messages/booking/chatHeaders';
import {
  type BookingDisplayData,
  ConversationDetailsCtaType,
} from '@/screens/App/messages/booking/conversationBookingUtils';

/**
 * No more than the start and the listing is asked for, so a caller can pass something smaller than
 * a full `InquiredBooking`.
 */
export type ShownBooking = Pick<InquiredBooking, 'start_datetime_utc' | 'poolPrivate'>;

type Props = {
  booking: ShownBooking;
  bookingDisplayData: BookingDisplayData;
  onBookingCTAPress(): void;
};

/** A conversation's booking, and where it leads. */
export function ConversationDetailsBookingCard({ booking, bookingDisplayData, onBookingCTAPress }: Props) {
  const { poolPrivate: listing, start_datetime_utc: start } = booking;
  const { cta, ctaType, shouldCtaUsePrimaryColor } = bookingDisplayData;
  // Written in the listing's time zone, not the phone's. For `viewListing` this is `false`, which
  // `filter(Boolean)` below drops together with its bullet: `Austin • Thu, July 04` becomes just
  // `Austin`, and a missing city leaves no bullet either.
  const day =
    ctaType !== ConversationDetailsCtaType.viewListing &&
    writeInstant(start, 'Thu, July 04', listing.time_zone);

  return (
    <View style={styles.card}>
      <ResponsiveImage source={findCover(listing.images)?.url} containerStyle={styles.picture} />
      <View style={styles.column}>
        <Text weight="semibold" numberOfLines={2}>
          {listing.title}
        </Text>
        <Text preset="caption" color="secondary" numberOfLines={2}>
          {[listing.city, day].filter(Boolean).join(' • ')}
        </Text>
        <Touchable onPress={onBookingCTAPress} drawnHeight={24} pressedOpacity={0.5} style={styles.cta}>
          <Text
            weight="semibold"
            numberOfLines={2}
            color={shouldCtaUsePrimaryColor ? 'blue' : 'primary'}
            style={styles.words}
          >
            {cta}
          </Text>
          <LagunexSvg
            icon="ChevronRight"
            width={14}
            height={14}
            color={shouldCtaUsePrimaryColor ? colors['accent-500'] : colors['blackAlpha-full']}
          />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: presets[3],
    padding: presets[3],
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  picture: { width: 110, height: 75, borderRadius: 8, overflow: 'hidden' },
  column: { flex: 1, gap: 2 },
  cta: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: presets[2] },
  words: { flexShrink: 1 },
});
