import { NotificationChannel } from '@/core/enums/account';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useNotificationSettings } from '@/domain/account/notifications/useNotificationSettings';
import { verifyUserMobileNumberMutation } from './phoneDocuments';
import type { SmsChoices } from './SmsOptIns';

/** The two requests that give the signed-in user a new number. */
export function useVerifyNumber() {
  const [verify] = useMutation(verifyUserMobileNumberMutation, ownErrors);
  const { updateSetting } = useNotificationSettings({ skip: true });

  return {
    async verifyNumber(mobile_number: string, verification_code: string) {
      const { data, error } = await verify({ variables: { data: { verification_code, mobile_number } } });
      return { isVerified: data?.verifyUserMobileNumber.status === 'success', error };
    },

    /** Not waited for: the client shows a failure, and the number stays verified. */
    storeOptIns({ marketing, transactional }: SmsChoices) {
      void updateSetting(NotificationChannel.TEXT_MARKETING, marketing);
      void updateSetting(NotificationChannel.TEXT_TRANSACTIONAL, transactional);
    },
  };
}
