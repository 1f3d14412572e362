import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { useAuthStore } from '@/core/session/authStore';
import { showError } from '@/core/toast/showError';
import { handleAuthUser } from './handleAuthUser';

/**
 * Leaves the flow after its last step: for the action that asked for a sign-in, or for home. After a failure
 * the step can be tried again.
 */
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
