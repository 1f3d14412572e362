import { MembershipWarningCard } from '@/domain/passes/guest-pass/MembershipWarningCard';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { hasPendingUpsoldPass } from './hasPendingUpsoldPass';
import { describePassEnd, PASS_ENDS } from './passTexts';

type Props = {
  reservation: Reservation;
  isEligibleForRefund: boolean;
  /** What becomes of the hours that the booking took. */
  hours?: string;
};

/** What cancelling means for the guest's pass, where no step before has told it. */
export const GuestCancelPassNotes = ({ reservation, isEligibleForRefund, hours }: Props) => (
  <>
    {!!hours && <MembershipWarningCard mode="warning" title="Your Pass hours" strings={[hours]} />}
    {hasPendingUpsoldPass(reservation) && (
      <MembershipWarningCard
        mode="warning"
        title={PASS_ENDS}
        strings={[describePassEnd(isEligibleForRefund)]}
      />
    )}
  </>
);
