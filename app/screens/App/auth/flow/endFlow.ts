import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { useAuthStore } from '@/core/session/authStore';
import { showError } from '@/core/toast/showError';
import { handleAuthUser } from './handleAuthUser';

/** The way out of the last step: back to the gate's action, else home. After a failure the step works again. */
export async function endFlow() {
  const { afterInAppPrompt, handlingUser, setHandlingUser, setLoading } = useAuthStore.getState();
  if (handlingUser) return;
  setHandlingUser(true);
  try {
    await (afterInAppPrompt ?? handleAuthUser)();
  } catch (error) {
    if (!isServerRefusal(error)) showError("We couldn't load your account. Please try again.");
    setHandlingUser(false);
    setLoading(false);
  }
}
