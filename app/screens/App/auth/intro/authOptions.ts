/*
 * Holds the sign-in choices as plain data: one primary option, a list of secondary ones, and a
 * table from each option's key to its analytics method. The key ties these together, since it is
 * what identifies an option and finds its method. The options for the screens' navigator are here
 * as well.
 */
import { colors } from 'korvane';
import { OnMethod } from '@/core/analytics/plan/enums';

export type AuthOption = {
  key: 'mobile' | 'APPLE' | 'FACEBOOK' | 'GOOGLE' | 'email';
  label: string;
  color: string;
  testID: string;
};

export type SecondaryAuthOption = AuthOption & {
  /**
   * Leaves out `mobile`, so the primary option cannot be put in the secondary list by mistake.
   */
  key: Exclude<AuthOption['key'], 'mobile'>;
  /** The glyph of the small square button. */
  icon: 'apple' | 'facebook' | 'google' | 'mail';
  /** The mark on the wide button. */
  svgIcon?: 'IntroAppleLogo' | 'IntroFacebookLogo' | 'IntroGoogleLogo';
  /** Drawn as a link, without a border. */
  isInline?: boolean;
};

export const primaryAuthOptions: AuthOption[] = [
  { key: 'mobile', label: 'Continue with mobile', color: colors.white, testID: 'continueWithMobile' },
];

/**
 * Email is the odd one out: it has no `svgIcon` and is inline, so its wide button is a link
 * without a mark.
 */
export const secondaryAuthOptions: SecondaryAuthOption[] = [
  {
    key: 'APPLE',
    label: 'Continue with Apple',
    color: colors.white,
    testID: 'continueWithApple',
    icon: 'apple',
    svgIcon: 'IntroAppleLogo',
  },
  {
    key: 'FACEBOOK',
    label: 'Continue with Facebook',
    color: colors.white,
    testID: 'continueWithFacebook',
    icon: 'facebook',
    svgIcon: 'IntroFacebookLogo',
  },
  {
    key: 'GOOGLE',
    label: 'Continue with Google',
    color: colors.white,
    testID: 'continueWithGoogle',
    icon: 'google',
    svgIcon: 'IntroGoogleLogo',
  },
  {
    key: 'email',
    label: 'Continue with email',
    color: colors.white,
    testID: 'continueWithEmail',
    icon: 'mail',
    isInline: true,
  },
];

/**
 * Typed over the full set of keys, so a key added to `AuthOption` does not compile until it has a
 * method here.
 */
export const methodOfOption: Record<AuthOption['key'], OnMethod> = {
  mobile: OnMethod.Mobile,
  APPLE: OnMethod.Apple,
  FACEBOOK: OnMethod.Facebook,
  GOOGLE: OnMethod.Google,
  email: OnMethod.Email,
};

/**
 * With no header and no swipe back, a screen must offer its own way back if it needs one.
 */
export const screenOptions = { headerShown: false, gestureEnabled: false };
