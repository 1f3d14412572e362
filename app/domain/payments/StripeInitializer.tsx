/*
 * Points the payment kit at one of two publishable keys, by the country code of the user in the
 * store. The component draws nothing: its effect hands each new country code to an async function,
 * which compares it with a module variable, initializes the kit, and then puts the key in the
 * Stripe store.
 */
import { useEffect } from 'react';
import { config } from '@/core/config';
import { Region } from '@/core/localization/Region';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useUserStore } from '@/core/stores/userStore';
import { payments } from '@/platform/payments';
import { stripeStore } from './stripeStore';

// Like the payment kit itself, this outlives a sign-out.
let initializedCountryCode: string | undefined;

async function initializePayments(countryCode: string) {
  if (countryCode === initializedCountryCode) return;
  // Set before the await, so that a second call for the same country returns while the first is
  // under way.
  initializedCountryCode = countryCode;

  const publishableKey = countryCode === Region.AU ? config.STRIPE_KEY_AU : config.STRIPE_KEY_US;
  try {
    await payments.initialize({
      publishableKey,
      urlScheme: config.URL_SCHEME,
      merchantIdentifier: config.APPLE_PAY_MERCHANT_ID,
    });
    stripeStore.getState().setStripeKey(publishableKey);
  } catch (error) {
    Logger.ddReport({
      name: 'Stripe',
      message: `Stripe initialization error for region ${countryCode}`,
      stacktrace: toLogJson(error),
    });
  }
}

/** Keeps the payment kit on the account of the signed-in user's country. */
export function StripeInitializer() {
  const countryCode = useUserStore((state) => state.user?.country_code_swimmer);

  useEffect(() => {
    if (countryCode) void initializePayments(countryCode);
  }, [countryCode]);

  return null;
}
