/*
 * Invites the guests as the last step of the reservation. What the guests get is fixed, and a
 * second card about the booker's own credits follows only where both referral credits exist.
 */
import { useReferralCredits, writeNewFriendCredits } from '@/domain/booking-invites/useReferralCredits';
import { InfoCard, type InfoRow } from '@/screens/App/findpool/booking-confirmation/InfoCard';
import { InviteBody } from './InviteBody';
import { ReferralTerms } from './ReferralTerms';

/**
 * Shared by all renders, so it must not be changed in place; the credits have a card of their own
 * instead of an added row.
 */
const forGuests: InfoRow[] = [
  { icon: 'SmallNote', text: 'Access to reservation details and updates.' },
  { icon: 'LocationTick', text: 'Information on how to access the space.' },
  { icon: 'DollarCircle', text: 'Ability to rate and review the booking.' },
];

export function ConfirmationTestThree({ countryCode }: { countryCode?: string | null }) {
  // Kept whole, as writeNewFriendCredits takes both credits at once.
  const credits = useReferralCredits(countryCode);

  return (
    <InviteBody
      title="Invite your guests"
      subtitle="To finalize your reservation, invite your 18+ adult guests to join"
    >
      <InfoCard header="After joining the reservation, your guests will get:" rows={forGuests} />
      {credits.referred && credits.referrer && (
        <InfoCard
          header="You’ll also earn credits"
          rows={[{ icon: 'PiggyBank', text: writeNewFriendCredits(credits) }]}
        />
      )}
      <ReferralTerms />
    </InviteBody>
  );
}
