import { useState } from 'react';
import { useAuthStore } from '@/core/session/authStore';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { AddNumberStep } from './AddNumberStep';
import { SignInStep } from './SignInStep';
import { SignUpStep } from './SignUpStep';

/** One screen for the texted code; what the code is good for depends on the way in. */
export function VerifyMobile({ navigation, route: { params } }: StepProps<'VerifyMobile'>) {
  // As it was on arrival: the e-mail step above changes it while this one waits underneath.
  const [isSignUp] = useState(() => useAuthStore.getState().isCreatingAccount);

  if (params?.isRecover) return <SignInStep isRecover />;
  if (params?.isComingFromEmail) return <AddNumberStep navigation={navigation} />;
  return isSignUp && !params?.isSignedUp ? <SignUpStep navigation={navigation} /> : <SignInStep />;
}
