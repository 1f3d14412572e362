/*
 * Invites the guests by naming what they get once confirmed, with referral credits where there are
 * any. The same two credits feed both the last row and the terms below it, so the promise and its
 * small print agree.
 */
import { Text } from 'korvane';
import { useReferralCredits } from '@/domain/booking-invites/useReferralCredits';
import { InfoCard, type InfoRow } from '@/screens/App/findpool/booking-confirmation/InfoCard';
import { InviteBody } from './InviteBody';
import { ReferralTerms } from './ReferralTerms';

export function ConfirmationControl({ countryCode }: { countryCode?: string | null }) {
  const { referred, referrer } = useReferralCredits(countryCode);

  const rows: InfoRow[] = [
    { icon: 'BlueCalendarCheck', text: 'Access to reservation details and automated updates.' },
    { icon: 'Details', text: 'Information on how to access the space.' },
  ];
  // Either credit may be missing. The line break appears only between two sentences, so a single
  // one leaves no empty line.
  if (referred || referrer) {
    const text = (
      <>
        {referred && (
          <Text preset="subheadline" weight="bold" color="text-accent">
            {referred} credit - Let them book next!
          </Text>
        )}
        {referred && referrer && '\n'}
        {referrer && `You'll also receive a ${referrer} credit when they complete their first booking.*`}
      </>
    );
    rows.push({ icon: 'Piggy', text });
  }

  const newUsers = referred && `New Lagunex users receive a ${referred} credit.`;
  const you = referrer && `You will receive a ${referrer} credit after their first booking.`;
  // With credits of $20 and $10 both sentences are joined by a space; with one credit the other
  // drops out. With neither, the result is empty and gets no asterisk.
  const terms = [newUsers, you].filter((sentence) => !!sentence).join(' ');

  return (
    <InviteBody
      title={'Confirm your\nguests'}
      subtitle="Send invites and share coverage and benefits with the adult guests who join your reservation."
    >
      <InfoCard header="Confirmed guests also enjoy:" weight="semibold" rows={rows} isRuled />
      <ReferralTerms text={terms && `*${terms}`} />
    </InviteBody>
  );
}
