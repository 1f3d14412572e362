import { OnMethod } from '@/core/analytics/plan/enums';
import { useAuthStore } from '@/core/session/authStore';

/** The number and its code while a phone sign-up is under way; nothing of an attempt that was given up. */
export function phoneOfSignUp() {
  const { signOnMethod, phoneNumber, verificationCode } = useAuthStore.getState();
  if (signOnMethod !== OnMethod.Mobile || !phoneNumber || !verificationCode) return undefined;
  return { mobile_number: phoneNumber, verification_code: verificationCode };
}
