import { useState } from 'react';
import { useAuthStore } from '@/core/session/authStore';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { LoginForm } from './LoginForm';
import { NewPasswordForm } from './NewPasswordForm';

export function EnterPassword({ navigation }: StepProps<'EnterPassword'>) {
  // Read once: later steps write it too, and the other form would take the keyboard from them.
  const [isSignUp] = useState(() => useAuthStore.getState().isCreatingAccount);
  const name = useAuthStore((state) => state.userProfile?.firstname);
  const greeting = name ? `Welcome back, ${name}` : 'Welcome back';

  return (
    <Layout
      scrollEnabled={false}
      enableAutomaticScroll={false}
      authSheetHeaderProps={{ left: 'Back', title: isSignUp ? undefined : greeting }}
    >
      {isSignUp ? <NewPasswordForm navigation={navigation} /> : <LoginForm navigation={navigation} />}
    </Layout>
  );
}
