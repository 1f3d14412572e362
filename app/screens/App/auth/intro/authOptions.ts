// Bitmaps, like the logo and the cross, so that the first screen does not wait for the SVG library.
import apple from './apple.png';
import facebook from './facebook.png';
import google from './google.png';

export type AuthOption = {
  key: 'mobile' | 'APPLE' | 'FACEBOOK' | 'GOOGLE' | 'email';
  label: string;
  testID: string;
  icon?: number;
  /** Drawn as a link, without a border. */
  isInline?: boolean;
};

export const primaryAuthOptions: AuthOption[] = [
  { key: 'mobile', label: 'Continue with mobile', testID: 'continueWithMobile' },
];

export const secondaryAuthOptions: AuthOption[] = [
  { key: 'APPLE', label: 'Continue with Apple', testID: 'continueWithApple', icon: apple },
  { key: 'FACEBOOK', label: 'Continue with Facebook', testID: 'continueWithFacebook', icon: facebook },
  { key: 'GOOGLE', label: 'Continue with Google', testID: 'continueWithGoogle', icon: google },
  { key: 'email', label: 'Continue with email', testID: 'continueWithEmail', isInline: true },
];
