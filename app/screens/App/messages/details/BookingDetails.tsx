import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, radius, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, UserAvatar } from '@/components';
import { findCover } from '@/components/image/findCover';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import { writeInstant, writeTime } from '@/components/utils/time/writeTime';
import { Localization } from '@/core/localization/Localization';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import { countGuests } from '@/domain/reservations/countGuests';
import { readParty } from '@/domain/reservations/readParty';
import { ListingPhoto } from '@/domain/results/photos/ListingPhoto';
import { RatingMark } from '@/domain/reviews/RatingMark';
import type { Inquiry } from './Inquiry';

type Props = {
  booking: Inquiry;
  subtotal?: number | null;
  close(): void;
  isHost: boolean;
  /** In cents. */
  securityDepositAmount?: number | null;
};

/** What a guest has asked for, and what that would cost them or earn the host. */
export function BookingDetails({ booking, subtotal, close, isHost, securityDepositAmount }: Props) {
  const { poolPrivate: listing, user: guest, start_datetime_utc: start, end_datetime_utc: end } = booking;
  const { formatCurrency } = Localization(listing.country_code);
  const zone = listing.time_zone;
  const other = isHost
    ? { ...guest, listingId: undefined }
    : { ...listing.user, rating: listing.rating, reviewsCount: listing.reviewsCount, listingId: listing.id };
  const deposit =
    !isHost && securityDepositAmount
      ? ` Plus a ${formatCurrency(securityDepositAmount / 100)} fully refundable security deposit.`
      : '';

  return (
    <>
      <View style={styles.top}>
        <SheetCross onPress={close} />
      </View>
      <BottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Text role="heading" preset="title-3" weight="bold">
          {getTitle(booking, isHost)}
        </Text>
        {isHost && canPreApprove(booking) && (
          <View style={styles.notice}>
            <LagunexSvg icon="Alert" width={22} height={22} color={colors['accent-500']} />
            <Text preset="subheadline" style={styles.words}>
              Pre-approving will enable this guest to book your{' '}
              {arenaForListingType(listing.listingType.name)}{' '}
              <Text preset="subheadline" weight="bold">
                instantly
              </Text>{' '}
              with the following info:
            </Text>
          </View>
        )}
        <View style={styles.line}>
          <View style={styles.picture}>
            <ListingPhoto
              url={findCover(listing.images)?.url}
              width={styles.picture.width}
              listingType={listing.listingType.name}
            />
          </View>
          <Text weight="bold" numberOfLines={3} style={styles.words}>
            {listing.title}
          </Text>
        </View>
        <View style={styles.person}>
          <Text role="heading" weight="bold">
            {isHost ? 'Your guest' : 'Your host'}
          </Text>
          <View style={styles.line}>
            {!!other.img_url && (
              <UserAvatar user={other} config={{ allowViewProfile: true, listingId: other.listingId }} />
            )}
            <View>
              <Text weight="semibold">{other.firstname}</Text>
              <RatingMark
                rating={other.rating}
                reviewsCount={other.reviewsCount}
                preset="subheadline"
                color="secondary"
              />
            </View>
          </View>
        </View>
        {!!start && (
          <DetailsRow
            header="Date and time"
            line1={writeInstant(start, 'Jul 4, 2024', zone)}
            line2={end && `${writeTime(start, zone)} — ${writeTime(end, zone)}`}
          />
        )}
        <DetailsRow
          header="Who’s coming?"
          line1={pluralize('guest', countGuests(booking), true)}
          line2={describeParty(booking)}
        />
        {!!end && subtotal != null && (
          <DetailsRow
            header={`${isHost ? 'Earning' : 'You’d pay'} ${formatCurrency(subtotal)}`}
            line2={`${isHost ? 'Estimated earnings before amenities.' : 'Estimated cost before amenities, taxes, and fees.'}${deposit}`}
          />
        )}
      </BottomSheetScrollView>
    </>
  );
}

/** Only a day and time can be approved, and not every question names them. */
export const canPreApprove = ({ status, start_datetime_utc }: Inquiry) =>
  status === BookingStatuses.Empty && !!start_datetime_utc;

function getTitle({ status, poolPrivate, user, start_datetime_utc }: Inquiry, isHost: boolean) {
  const isOpen = status === BookingStatuses.Empty;
  if (isHost && !start_datetime_utc) return `Inquiry from ${user.firstname}`;
  if (isHost) return isOpen ? 'Pre-approve this inquiry' : 'You pre-approved this inquiry';
  return isOpen ? `Your inquiry to ${poolPrivate.user.firstname}` : 'Your inquiry was pre-approved';
}

/** "2 adults, 1 pet" */
function describeParty(booking: Inquiry) {
  const { adults, children, infants, pets } = readParty(booking);
  return Object.entries({ adult: adults, kid: children, infant: infants, pet: pets })
    .flatMap(([word, count]) => (count ? pluralize(word, count, true) : []))
    .join(', ');
}

type DetailsRowProps = { header: string; line1?: string; line2?: string };

const DetailsRow = ({ header, line1, line2 }: DetailsRowProps) => (
  <View style={styles.row}>
    <Text weight="bold">{header}</Text>
    {!!line1 && (
      <Text preset="subheadline" weight="medium" color="secondary">
        {line1}
      </Text>
    )}
    {!!line2 && (
      <Text preset="subheadline" weight="regular" color="secondary">
        {line2}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  top: {
    alignItems: 'flex-start',
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[3],
    paddingBottom: presets[2],
  },
  content: {
    gap: 20,
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: presets[4],
  },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: 10,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  picture: { width: 110, height: 95, borderRadius: radius.md, overflow: 'hidden' },
  person: { gap: presets[2] },
  row: { gap: 2 },
});
