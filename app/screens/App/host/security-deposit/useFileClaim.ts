/*
 * Files a host's claim and resolves to whether it is filed. When the answer does not confirm it,
 * the reservation is read again before anything is called a failure, since the claim may have
 * arrived all the same. Bookings are fetched again only after success.
 */
import { askServer } from '@/core/graphql/askServer';
import type { HostClaimInput } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { Logger } from '@/core/logging/Logger';
import { showError } from '@/core/toast/showError';
import { hideToast } from '@/core/toast/showToast';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { securityDepositForReservationDetails, submitHostClaim } from './claimDocuments';

/** Whether the claim is filed. It tells of a failure itself. */
export function useFileClaim() {
  const client = useApolloClient();
  const [send] = useMutation(submitHostClaim, ownErrors);

  /**
   * The answer can get lost, and asking again is then refused: a deposit is claimed once. Another amount was claimed on
   * another phone.
   */
  const isFiled = async ({ booking_id: bookingId, amount_minor: amount }: HostClaimInput) => {
    // Where the reservation or its deposit cannot be read, the comparison below gives false, and
    // the claim counts as not filed.
    const found = await askServer(client, securityDepositForReservationDetails, { bookingId });
    const deposit = found?.reservationDetails?.security_deposit;
    return deposit?.status === 'under_review' && deposit.claim_amount_minor === amount;
  };

  return async (data: HostClaimInput) => {
    // Clears the message of an earlier attempt before the new one starts.
    hideToast();
    const answer = await send({ variables: { data } });
    // The extra request is made only if the answer does not report success.
    if (!readMutationAnswer(answer).done && !(await isFiled(data))) {
      Logger.ddReport({
        name: 'Security Deposit',
        message: 'Error submitting security deposit claim',
        stacktrace: JSON.stringify(answer.error ?? answer.data, null, 4),
      });
      // Says that the outcome is uncertain if the request may still take effect, rather than
      // calling it failed.
      showError(mayStillHappen(answer.error) ? UNCERTAIN : 'Error saving security deposit');
      return false;
    }
    await refetchBookings(client);
    return true;
  };
}
