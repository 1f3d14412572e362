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
    else if (isInFront()) await links.open(link).catch(reportUnopened);
    setLoading?.(false);
  });
  return openStripe;
}

/** The caught error is not logged: it may contain the address, which signs in whoever opens it. */
const reportUnopened = () =>
  Logger.ddReport({ name: 'Payout account', message: 'The page of the payout account could not be opened' });

/** Only the user's record tells whether they finished what they began on that page. */
function refreshUserOnReturn() {
  const listening = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    listening.remove();
    void refreshUserCache();
  });
}
