import { AppState } from 'react-native';
import { ToastTypes, useSubmit } from '@/components';
import { Logger } from '@/core/logging/Logger';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { showToast } from '@/core/toast/showToast';
import { links } from '@/platform/links';
import { getStripeLink } from './getStripeLink';

/** Gives the action that opens the user's payout account outside the app. */
export function useOpenStripe(setLoading?: (isLoading: boolean) => void) {
  const [openStripe] = useSubmit(async (isInFront) => {
    refreshUserOnReturn();
    setLoading?.(true);
    const link = await getStripeLink();
    if (!link) showToast({ type: ToastTypes.ERROR, text1: 'Something went wrong' });
    else if (isInFront()) await links.open(link).catch((error) => Logger.ddReport(error));
    setLoading?.(false);
  });
  return openStripe;
}

/** Only the user's record tells whether they finished what they began out there. */
function refreshUserOnReturn() {
  const listening = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    listening.remove();
    void refreshUserCache();
  });
}
