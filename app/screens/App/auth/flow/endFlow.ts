import { useAuthStore } from '@/core/stores/authStore';
import { handleAuthUser } from './handleAuthUser';

/** The way out of the last step: back to the gate's action, else home. After a failure the step works again. */
export async function endFlow() {
  const { afterInAppPrompt, handlingUser, setHandlingUser, setLoading } = useAuthStore.getState();
  if (handlingUser) return;
  setHandlingUser(true);
  try {
    await (afterInAppPrompt ?? handleAuthUser)();
  } catch {
    // The client has already said what went wrong.
    setHandlingUser(false);
    setLoading(false);
  }
}
