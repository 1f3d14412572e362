/*
 * Draws one referral as a row: the avatar, then name, email and date, then the state of the
 * booking at the side. It works out the date and the person's details itself and hands the whole
 * referral to the helpers for the name and the booking. The person may be gone, and the row must
 * still make sense without one.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { writeInstant } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';
import { nameOfInvited } from '@/domain/referrals/nameOfInvited';
import { BookingDetails } from './BookingDetails';
import { getReferralInitials } from './invited/getReferralInitials';
import { ReferralAvatar } from './invited/ReferralAvatar';

type Props = { referral: ReferralResult; disableBottomBorder: boolean };

export function ReferralListItem({ referral, disableBottomBorder }: Props) {
  const { referralUser, booked_at } = referral;
  // For a former member all four are undefined, so the email's line is left out, and the avatar
  // and the initials are asked for with nothing to go by.
  const { firstname, lastname, email, img_url } = referralUser ?? {};
  // The booking's date goes before the day of joining, and the words below choose between "Booked
  // on" and "Joined on" by the same field, so the two must change together. The sample date sets
  // the format: 4 March 2027 reads "March 04, 2027".
  const date = writeInstant(booked_at ?? referralUser?.created_at, 'July 04, 2024', DEVICE_ZONE);

  return (
    <View accessible role="listitem" style={[styles.row, !disableBottomBorder && styles.border]}>
      <ReferralAvatar imgUrl={img_url} initials={getReferralInitials(firstname, lastname, email)} />
      <View style={styles.person}>
        <Text weight="semibold">{nameOfInvited(referral)}</Text>
        {!!email && (
          <Text preset="subheadline-small" color="secondary" numberOfLines={1}>
            {email}
          </Text>
        )}
        {!!date && (
          <Text preset="subheadline-small" color="tertiary">
            {booked_at ? 'Booked on' : 'Joined on'} {date}
          </Text>
        )}
      </View>
      <View style={styles.details}>
        <BookingDetails referral={referral} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    marginHorizontal: horizontalSpacing.medium,
    paddingVertical: presets[3],
  },
  border: { borderBottomWidth: 1, borderColor: colors['border-secondary'] },
  person: { flex: 1, gap: 2 },
  details: { maxWidth: '34%' },
});
