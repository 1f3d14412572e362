/*
 * Gives a screen its Google Pay and Klarna buttons, and carries a press through to a finished
 * payment. A press merges the hook's options with the button's, passes the checks and then runs
 * payWithWallet under the payment lock shared by the whole app. While that lock is held the
 * buttons take no press. The hook also listens for links, so that a payment that left the app can
 * be picked up again.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { DotsLoader, DoubleTapGuard, LagunexSvg, moderateScale } from '@/components';
import { showError } from '@/core/toast/showError';
import { isPaying, payOnce, usePaymentLock } from '@/domain/payments/paymentLock';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { links } from '@/platform/links';
import { payments } from '@/platform/payments';
import {
  type ButtonOptions,
  combineOptions,
  type PaymentOptions,
  type PaymentRecord,
} from './PaymentOptions';
import { payWithWallet } from './payWithWallet';
import { useGooglePaySupport } from './useGooglePaySupport';
import { googlePay, klarna, type Wallet } from './wallets';

/** The buttons of Google Pay and Klarna, each of which runs a whole payment when it is pressed. */
export function usePayments<Paid extends PaymentRecord>(options: PaymentOptions<Paid> = {}) {
  // Nothing is paid before it is known.
  const googlePaySupported = useGooglePaySupport() ?? false;
  const isBusy = usePaymentLock((state) => state.isPaying);
  useReturnLinks();

  // The order matters: a running payment or a failed check ends the press without a word, and only
  // then is a reason shown. A check that returns undefined, or none at all, lets the press go on.
  function press(wallet: Wallet, button: ButtonOptions<Paid>, isSupported = true) {
    const payment = combineOptions(options, button);
    // Reads the lock directly, not isBusy, which is as old as the last render: two quick presses
    // could both see false there.
    if (isPaying() || payment.onSubmitValidation?.() === false) return;
    if (options.disabledReason) showError(options.disabledReason);
    if (isSupported && !payment.disabled) void payOnce(() => payWithWallet(wallet, payment));
  }

  return {
    googlePaySupported,
    applePaySupported: false,

    renderPaymentButtons(
      method?: PaymentOptions<Paid>['selectedPaymentMethod'],
      button: ButtonOptions<Paid> = {},
    ) {
      // Either the method passed in or the hook's selected one may call for the button; if neither
      // is Google Pay, nothing is drawn.
      if (method?.id !== GOOGLE_PAY_ID && options.selectedPaymentMethod?.id !== GOOGLE_PAY_ID) return null;
      // A refused payment dims the button and leaves it its press, which says why.
      const isDimmed = !googlePaySupported || options.disabled || button.disabled;
      return (
        <DoubleTapGuard>
          <payments.GooglePayButton
            disabled={options.loading || isBusy}
            onPress={() => press(googlePay, button, googlePaySupported)}
            style={[styles.googlePay, isDimmed && styles.dimmed, options.buttonStyles]}
          />
        </DoubleTapGuard>
      );
    },

    renderPayWithKlarna: (button: ButtonOptions<Paid> = {}) => (
      <DoubleTapGuard>
        <KlarnaButton
          loading={options.loading || isBusy}
          isDimmed={options.disabled || button.disabled}
          onPress={() => press(klarna, button)}
        />
      </DoubleTapGuard>
    ),
  };
}

/** Klarna's page comes back to the app by a link. */
function useReturnLinks() {
  // What onLink returns becomes the effect's cleanup, and the empty list keeps one subscription
  // per mount. A link that the kit rejects is ignored.
  useEffect(() => links.onLink((url) => void payments.handleReturnLink(url).catch(() => {})), []);
}

type KlarnaButtonProps = {
  loading?: boolean;
  /** Pale, but still to be pressed. */
  isDimmed?: boolean;
  onPress(): void;
};

/**
 * Loading swaps the words for dots and blocks the press, so the fixed label keeps the button's
 * name for screen readers. Dimming alone changes just the look.
 */
function KlarnaButton({ loading = false, isDimmed, onPress }: KlarnaButtonProps) {
  return (
    <Touchable
      aria-label="Confirm and pay with Klarna"
      aria-busy={loading}
      disabled={loading}
      onPress={onPress}
      style={[styles.klarna, (loading || isDimmed) && styles.dimmed]}
    >
      {loading ? (
        <DotsLoader size={8} dotCount={5} dotColor={colors.white} />
      ) : (
        <>
          <Text weight="bold" color="white">
            Confirm and pay with
          </Text>
          <LagunexSvg icon="KlarnaWhite" />
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  googlePay: { width: '100%', minWidth: 150, minHeight: 50 },
  klarna: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    minHeight: moderateScale(50),
    borderRadius: moderateScale(8),
    backgroundColor: colors['neutralLight-950'],
  },
  dimmed: { opacity: 0.5 },
});
