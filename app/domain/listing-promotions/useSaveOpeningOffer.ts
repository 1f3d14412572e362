import type {
  SetPoolsDiscountFirstBookingMutation,
  SetPoolsDiscountFirstBookingMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { tellRefusal } from '@/core/toast/tellRefusal';

/** 20 % off for the first three bookings of a new listing. */
const setPoolsDiscountFirstBooking: TypedDocumentNode<
  SetPoolsDiscountFirstBookingMutation,
  SetPoolsDiscountFirstBookingMutationVariables
> = gql`
  mutation setPoolsDiscountFirstBooking($data: DiscountFirstBookingSData!) {
    setPoolsDiscountFirstBooking(data: $data) {
      status
      message
    }
  }
`;

/**
 * The save resolves to a function that says whether it failed, and tells the host so. The caller knows when that
 * is due, and whether they are still there.
 */
export function useSaveOpeningOffer() {
  const [send] = useRepeatableMutation(setPoolsDiscountFirstBooking);

  return async function saveOffer(listingId: string | number | undefined, isOn: boolean) {
    const answer = await send({ variables: { data: { discount: isOn, pool_id: Number(listingId) } } });

    return function tellFailure() {
      const words = `The discount for your first bookings could not be ${isOn ? 'set' : 'switched off'}.`;
      if (!tellRefusal(answer, { words, mayBeAnything: true })) return false;
      Logger.ddReport({
        name: 'Opening offer',
        message: 'There was an issue saving the listing discount',
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
      return true;
    };
  };
}
