/*
 * Shows a listing's picture and title in a pressable row, with a few lines on its booking or
 * price. The status line is built apart from the detail lines, which depend on whether there is a
 * subtotal, a booking, or a request still waiting. The small helpers return empty text for what is
 * unknown, and the callers filter it out, so no blank lines or stray separators appear.
 */
import { Image } from 'expo-image';
import { colors, presets, radius, Text, Touchable, type TouchableProps } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { isValidImageUri, moderateScale, poolDefaultImage, ResponsiveImage } from '@/components';
import { writeHour } from '@/components/utils/time/clockTimes';
import { Localization } from '@/core/localization/Localization';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { type BookingInfo, bookingCardHelpers, type ListingInfo } from './bookingCardHelpers';

type Props = Omit<TouchableProps, 'onPress' | 'children'> & {
  listingInfo: ListingInfo;
  bookingInfo?: BookingInfo;
  /**
   * Anything above 0 puts the host and this amount in place of the times and guests.
   */
  subtotal?: number;
  /** Tells what a request asks for, while it waits for its answer. */
  showBookingRequests?: boolean;
  navigateToListing?: () => void;
};

/** A booking, or a listing without one, in a row that leads to the listing. */
export function ListingDetailsHeader({
  listingInfo,
  bookingInfo,
  subtotal = 0,
  showBookingRequests = false,
  navigateToListing,
  style,
  ...rest
}: Props) {
  const { title, thumbnail } = listingInfo;
  // Undefined without a booking, and empty if neither the status nor the date has a text. The line
  // is left out in both cases.
  const status = bookingInfo && describeStatus(bookingInfo);
  const details = describe({ listingInfo, bookingInfo, subtotal, showBookingRequests });

  return (
    <Touchable {...rest} onPress={navigateToListing} style={[styles.row, style]}>
      <View style={styles.picture}>
        {isValidImageUri(thumbnail, 'ListingDetailsHeader') ? (
          <ResponsiveImage
            source={thumbnail}
            defaultSource={poolDefaultImage}
            containerStyle={StyleSheet.absoluteFill}
          />
        ) : (
          <Image source={poolDefaultImage} style={StyleSheet.absoluteFill} />
        )}
      </View>
      <View style={styles.words}>
        <Text weight="bold" numberOfLines={1}>
          {title}
        </Text>
        {!!status && (
          <Text preset="caption" color="secondary" numberOfLines={1}>
            {status}
          </Text>
        )}
        {details.map((line) => (
          <Text key={line} preset="caption" color="secondary" numberOfLines={1}>
            {line}
          </Text>
        ))}
      </View>
    </Touchable>
  );
}

/**
 * Drops undefined and empty parts before joining, so a status without a text leaves plain "Jul 5"
 * and no leading dot.
 */
const join = (parts: (string | undefined)[]) => parts.filter(Boolean).join(' • ');

const describeStatus = ({ status, dateString }: BookingInfo) =>
  join([bookingCardHelpers.bookingStatusDescriptors[status], dateString]);

/**
 * Adds up every kind of guest, so 2, 1, 0 and 0 give "3 guests". A sum of 0 gives empty text
 * instead of "0 guests".
 */
function describeGuests({ guests }: BookingInfo) {
  const count = Object.values(guests).reduce((sum, each) => sum + each, 0);
  return count > 0 ? pluralize('guest', count, true) : '';
}

/**
 * The first match wins: a subtotal, then a missing booking, then a booking whose request isn't to
 * be shown, and last the request itself. The component uses each line as its React key, so the
 * lines returned together must differ.
 */
function describe({
  listingInfo,
  bookingInfo: booking,
  subtotal,
  showBookingRequests,
}: Required<Pick<Props, 'listingInfo' | 'subtotal' | 'showBookingRequests'>> & Pick<Props, 'bookingInfo'>) {
  const host = `Hosted by ${listingInfo.hostFirstName}`;
  if (subtotal > 0) return [host, Localization(listingInfo.countryCode).formatCurrency(subtotal)];
  if (!booking) return [host];

  const guests = describeGuests(booking);
  const [start, end] = [booking.start, booking.end].map(writeHour);
  // A booking without a date has no usable hours either, and then only the guests are told.
  const isTimed = !!booking.dateString;
  if (booking.status !== BookingStatuses.Pending || !showBookingRequests)
    return [join([isTimed ? `${start} - ${end}` : '', guests])].filter(Boolean);

  // A count of 0 is left out like a missing one. With 3 guests and 2 amenities the last line reads
  // "3 guests, 2 amenities".
  const extras = booking.amenitiesCount ? pluralize('amenity', booking.amenitiesCount, true) : '';
  return [
    isTimed ? `Requested for ${booking.dateString} - ${start} to ${end}` : '',
    [guests, extras].filter(Boolean).join(', '),
  ].filter(Boolean);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  picture: {
    width: moderateScale(85),
    height: moderateScale(77),
    borderRadius: radius.md,
    borderWidth: 1,
    borderColor: colors['border-tertiary'],
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 2 },
});
