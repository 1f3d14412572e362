/*
 * Gives a function that sends whether a listing offers the discount, and logs an answer that is
 * not done.
 */
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { setPoolsDiscountFirstBooking } from '@/domain/listing-promotions/setPoolsDiscountFirstBooking';

/** The save resolves to the server's answer. A failure is reported, and the caller's to tell. */
export function useSaveFirstBookingsOffer(listingId?: string | number) {
  const [send] = useRepeatableMutation(setPoolsDiscountFirstBooking);

  return async function saveOffer(discount: boolean) {
    // The listing must exist by now. An id such as '42' is sent as the number 42, but a missing
    // one would become NaN.
    const answer = await send({ variables: { data: { discount, pool_id: Number(listingId) } } });
    // An answer may fall short without an error, and then its data is logged instead.
    if (!readMutationAnswer(answer).done)
      Logger.ddReport({
        name: 'Onboarding prices',
        message: 'There was an issue saving the listing discount',
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
    return answer;
  };
}
