/*
 * Wraps Stripe's own button; `type` and `borderRadius` follow the spread, so `props` cannot
 * replace them.
 */
import { PlatformPay, PlatformPayButton } from '@stripe/stripe-react-native';
import type { GooglePayButtonProps } from './types';

export function KitGooglePayButton(props: GooglePayButtonProps) {
  return <PlatformPayButton {...props} type={PlatformPay.ButtonType.Pay} borderRadius={8} />;
}
