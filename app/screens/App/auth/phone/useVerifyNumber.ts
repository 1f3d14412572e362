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

type Options = {
  /** For a user who has been asked about texts before: also loads what they chose. */
  readsOptIns?: boolean;
};

/** The requests that give the signed-in user a new number. */
export function useVerifyNumber({ readsOptIns = false }: Options = {}) {
  const client = useApolloClient();
  const [verify] = useMutation(verifyUserMobileNumberMutation, ownErrors);
  /** An answer was lost: the number may be verified, and its code is then refused. */
  const mayBeVerified = useRef(false);
  const { isOptedIn, updateSetting } = useNotificationSettings({ skip: !readsOptIns });

  return {
    storedOptIns: {
      marketing: isOptedIn(NotificationChannel.TEXT_MARKETING),
      transactional: isOptedIn(NotificationChannel.TEXT_TRANSACTIONAL),
    },

    async verifyNumber(mobile_number: string, verification_code: string) {
      const { data, error } = await verify({ variables: { data: { verification_code, mobile_number } } });
      if (data?.verifyUserMobileNumber.status === 'success') return { isVerified: true };

      if (error && !isServerRefusal(error)) mayBeVerified.current = true;
      const record = mayBeVerified.current ? await askServer(client, getMe, {}, 'no-cache') : undefined;
      if (record?.meQuery?.mobile_number === mobile_number) return { isVerified: true };
      return { isVerified: false, error };
    },

    /**
     * Leaves alone what is not known. Not waited for: a failure is shown, and the number stays verified.
     */
    storeOptIns({ marketing, transactional }: SmsChoices) {
      if (marketing !== undefined) void updateSetting(NotificationChannel.TEXT_MARKETING, marketing);
      if (transactional !== undefined)
        void updateSetting(NotificationChannel.TEXT_TRANSACTIONAL, transactional);
    },
  };
}
