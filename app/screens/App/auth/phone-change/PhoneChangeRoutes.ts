import type { StackScreenProps } from '@react-navigation/stack';

export type PhoneChangeRoutes = {
  EnterMobileNumber: undefined;
  /** Only a test build knows the code. */
  VerifyMobileNumber: { verificationCode?: string };
};

export type PhoneChangeProps<Name extends keyof PhoneChangeRoutes> = StackScreenProps<
  PhoneChangeRoutes,
  Name
>;
