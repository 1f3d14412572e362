import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useLazyQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAuthStore } from '@/core/session/authStore';
import { showError } from '@/core/toast/showError';
import { getAuthId } from '@/domain/account/gate/authId';
import { lookupMobileNumberQuery } from './phoneDocuments';

type Options = {
  /** `ownerId` is missing for a number that no account has. */
  onAnswer(ownerId?: string): void;
  /** Beside the toast. Gets the number that was asked for, and the `error`. */
  onFailure?(details: object): void;
};

/** Asks whose the number in the phone field is. */
export function useNumberLookup({ onAnswer, onFailure }: Options) {
  const [lookUp] = useLazyQuery(lookupMobileNumberQuery, ownErrors);

  return useSubmit(async (isInFront) => {
    const { countryCode, phoneNumber } = useAuthStore.getState();
    if (!phoneNumber) return;
    SegmentService.client?.userLeadNumberEntered({
      authId: getAuthId(),
      countryCode,
      mobileNumber: phoneNumber,
    });

    const number = { country_phone_code: countryCode, mobile_number: phoneNumber };
    const { data, error } = await lookUp({ variables: { data: number } });
    if (error) onFailure?.({ ...number, error });

    // Meanwhile the person may have left, chosen another way in, or corrected the number.
    if (!isInFront() || useAuthStore.getState().phoneNumber !== phoneNumber) return;
    if (error) showError(error.message);
    else onAnswer(data?.lookupMobileNumber.user_id?.toString());
  });
}
