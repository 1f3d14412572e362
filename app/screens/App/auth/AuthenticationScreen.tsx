import type { NavigatorScreenParams } from '@react-navigation/native';
import { NotBuiltYet } from '@/components/NotBuiltYet';

type AuthenticationRoutes = {
  AuthIntro: undefined;
  VerifyMobile: { isComingFromEmail?: boolean; isRecover?: boolean } | undefined;
  EnterEmail: undefined;
  EnterPassword: undefined;
  CompleteProfile: undefined;
  WelcomeScreen: undefined;
  RecoverPassword: undefined;
  EnterMobile: undefined;
  Permissions: undefined;
  VerifyEmail: undefined;
};

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Authentication: NavigatorScreenParams<AuthenticationRoutes> | undefined;
  }
}

export function AuthenticationScreen() {
  return <NotBuiltYet title="Log in or sign up" />;
}
