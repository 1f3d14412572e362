import { useAuthStore } from '@/core/session/authStore';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { CodeStep } from './CodeStep';
import { useFlowPhone } from './useFlowPhone';

/** The server checks this code only when the next step creates the account; a wrong one is mended back here. */
export function SignUpStep({ navigation }: Pick<StepProps<'VerifyMobile'>, 'navigation'>) {
  const { recipient, international } = useFlowPhone();

  async function keepCode(code: string): Promise<undefined> {
    const { setVerificationCode, setIsCreatingAccount } = useAuthStore.getState();
    setVerificationCode(code);
    // An address in use may have turned the attempt into a login before the person came back.
    setIsCreatingAccount(true);
    navigation.navigate('EnterEmail');
  }

  return (
    <CodeStep
      asksForOptIns
      request={{ verification_code_type: 'LOGIN', ...recipient }}
      sentTo={international}
      onCode={keepCode}
    />
  );
}
