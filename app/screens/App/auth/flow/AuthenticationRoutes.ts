import type { NativeStackScreenProps } from '@react-navigation/native-stack';

export type AuthenticationRoutes = {
  AuthIntro: undefined;
  /**
   * `isComingFromEmail`: the account exists and is getting a number. `isRecover`: in place of a password.
   * `isSignedUp`: the sign-up is done, but its answer was lost.
   */
  VerifyMobile: { isComingFromEmail?: boolean; isRecover?: boolean; isSignedUp?: boolean } | undefined;
  EnterEmail: undefined;
  EnterPassword: undefined;
  CompleteProfile: undefined;
  WelcomeScreen: undefined;
  RecoverPassword: undefined;
  EnterMobile: undefined;
  Permissions: undefined;
  VerifyEmail: undefined;
};

export type StepName = keyof AuthenticationRoutes;
export type StepProps<Name extends StepName> = NativeStackScreenProps<AuthenticationRoutes, Name>;
