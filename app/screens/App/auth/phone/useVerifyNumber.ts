import { useRef } from 'react';
import { NotificationChannel } from '@/core/enums/account';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { getMe } from '@/core/session/getMe';
import { useNotificationSettings } from '@/domain/account/useNotificationSettings';
import { verifyUserMobileNumberMutation } from './phoneDocuments';
import type { SmsChoices } from './SmsOptIns';

/** The two requests that give the signed-in user a new number. */
export function useVerifyNumber() {
  const client = useApolloClient();
  const [verify] = useMutation(verifyUserMobileNumberMutation, ownErrors);
  /** An answer was lost: the number may be verified, and its code is then refused. */
  const mayBeVerified = useRef(false);
  const { updateSetting } = useNotificationSettings({ skip: true });

  return {
    async verifyNumber(mobile_number: string, verification_code: string) {
      const { data, error } = await verify({ variables: { data: { verification_code, mobile_number } } });
      if (data?.verifyUserMobileNumber.status === 'success') return { isVerified: true };

      if (error && !isServerRefusal(error)) mayBeVerified.current = true;
      const record = mayBeVerified.current ? await askServer(client, getMe, {}, 'no-cache') : undefined;
      if (record?.meQuery?.mobile_number === mobile_number) return { isVerified: true };
      return { isVerified: false, error };
    },

    /** Not waited for: the client shows a failure, and the number stays verified. */
    storeOptIns({ marketing, transactional }: SmsChoices) {
      void updateSetting(NotificationChannel.TEXT_MARKETING, marketing);
      void updateSetting(NotificationChannel.TEXT_TRANSACTIONAL, transactional);
    },
  };
}
