/*
 * Invites the guests with a credit for the booker, offered when all of them join, and one for
 * guests new to the service. The two are independent: the cap comes from the reservation's values
 * and shapes the title and subtitle, while the referral credit adds a row and its terms.
 */
import { presets } from 'korvane';
import { View } from 'react-native';
import { formatCredit, useReferralCredits } from '@/domain/booking-invites/useReferralCredits';
import { InfoCard, type InfoRow } from '@/screens/App/findpool/booking-confirmation/InfoCard';
import { InviteBody } from './InviteBody';
import { ReferralTerms } from './ReferralTerms';
import type { ReservationValues } from './usePbiReservationValues';

type Props = {
  /** Those who are to be invited. */
  adultGuests: number;
  values: Pick<ReservationValues, 'booking_invites_exp_cap_amount'>;
  countryCode?: string | null;
};

/** Promises a credit for a party that is complete. */
export function ConfirmationTestOne({ adultGuests, values, countryCode }: Props) {
  const { referred } = useReferralCredits(countryCode);
  const cap = formatCredit(values.booking_invites_exp_cap_amount, countryCode);
  // The booker is already left out of this number. For 3 the subtitle says "all 3 of your adult
  // guests", while for 2 or fewer it goes without a number.
  const count = adultGuests > 2 ? `${adultGuests} ` : '';

  const rows: InfoRow[] = [
    { icon: 'SmallNote', text: 'Access to reservation details and updates.' },
    { icon: 'LocationTick', text: 'Information on how to access the space.' },
  ];
  // The asterisk in this row points to the terms below, which depend on the same credit, so
  // neither appears alone.
  if (referred) {
    const text = `For new Lagunex users, a ${referred} credit when they join the reservation.*`;
    rows.push({ icon: 'DollarCircle', text });
  }

  return (
    <InviteBody
      title={cap ? `Add your guests and earn ${cap}` : 'Add your guests'}
      subtitle={
        cap && `Earn ${cap} in Lagunex credit when all ${count}of your adult guests join your reservation.`
      }
    >
      <InfoCard header="Your guests will also get:" rows={rows} />
      <View style={{ marginTop: presets[3] }}>
        <ReferralTerms text={referred && `*New Lagunex users receive a ${referred} credit.`} />
      </View>
    </InviteBody>
  );
}
