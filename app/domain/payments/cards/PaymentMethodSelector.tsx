/*
 * Shows the payment method in force as a touchable row, and opens a sheet to change it. The method
 * is the owner's prop or, without one, the selection from usePaymentMethods. What is set in the
 * sheet is written to that selection first and then told to the owner. The row and the sheet are
 * given the same method, so the sheet opens on what the row names.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { LagunexSvg, type SheetHandle } from '@/components';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { APPLE_PAY_ID, GOOGLE_PAY_ID, isWallet } from '@/domain/payments/pseudoSources';
import { EditPaymentMethodSheet } from './EditPaymentMethodSheet';
import { getCardLagunexIcon } from './getCardLagunexIcon';
import { usePaymentMethods } from './usePaymentMethods';

type Props = {
  /** Told of each method that is set in the sheet. */
  onPaymentMethodChange?(method: CheckoutPaymentMethod): void;
  /** For an owner who keeps the choice. */
  selectedPaymentMethod?: CheckoutPaymentMethod;
  /** A wallet can't pay for it. One that was chosen before gives way to a card. */
  cardsAlone?: boolean;
  /** A line in place of a box. */
  shrink?: boolean;
};

/**
 * Looked up by the id of a method. A card's id finds nothing here, and that is how the row knows
 * to name brand and digits.
 */
const WALLETS: Partial<Record<string, string>> = {
  [APPLE_PAY_ID]: 'Apple Pay',
  [GOOGLE_PAY_ID]: 'Google Pay',
};

/** Names what a change is paid with, and lets it be changed. */
export function PaymentMethodSelector({
  onPaymentMethodChange,
  selectedPaymentMethod,
  cardsAlone = false,
  shrink = false,
}: Props) {
  const sheet = useRef<SheetHandle>(null);
  const own = usePaymentMethods();
  const chosen = selectedPaymentMethod ?? own.selectedPaymentMethod;
  // Only the display gives way. The chosen wallet stays stored until something is set in the
  // sheet, so a selector that takes wallets still shows it.
  const shown = cardsAlone && isWallet(chosen) ? own.defaultPaymentMethod : chosen;
  const wallet = shown && WALLETS[shown.id];
  const isCard = !wallet && !!shown?.brand;

  // A card is announced with its brand, as in "Visa ending in 4242, change", which the visible
  // words leave out. Otherwise the label is undefined, and the row's own text speaks for it.
  return (
    <>
      <Touchable
        aria-label={isCard ? `${shown.brand} ending in ${shown.last4}, change` : undefined}
        onPress={() => sheet.current?.present()}
        style={[styles.row, shrink ? styles.line : styles.box]}
      >
        <LagunexSvg icon={getCardLagunexIcon(shown)} {...(shrink ? SMALL : LARGE)} />
        <Text
          preset={shrink ? 'caption' : 'subheadline'}
          weight={shrink ? 'bold' : undefined}
          style={styles.words}
        >
          {wallet ?? (
            <>
              {isCard && 'Card ending in '}
              <Text preset={shrink ? 'caption' : 'subheadline'} weight={shrink ? 'bold' : 'semibold'}>
                {isCard ? shown.last4 : 'Select a payment method'}
              </Text>
            </>
          )}
        </Text>
        <LagunexSvg icon="ChevronRight" color={colors[shrink ? 'text-primary' : 'icon-secondary']} />
      </Touchable>
      <EditPaymentMethodSheet
        forwardRef={sheet}
        defaultPaymentMethod={shown}
        hideAddNewMethod={false}
        cardsAlone={cardsAlone}
        onChange={(method) => {
          // Written even where the owner passes selectedPaymentMethod, which still wins in the
          // next render.
          own.setSelectedPaymentMethod(method);
          onPaymentMethodChange?.(method);
        }}
      />
    </>
  );
}

const LARGE = { width: 40, height: 26 };
/**
 * Half of the large size in both directions, so the icon keeps its proportions.
 */
const SMALL = { width: 20, height: 13 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    minHeight: 56,
    gap: presets[3],
    paddingHorizontal: presets[3],
    borderRadius: radius.sm,
    backgroundColor: colors['background-secondary'],
  },
  line: {
    minHeight: MIN_TARGET,
    gap: presets[2],
    borderBottomWidth: 1,
    borderBottomColor: colors['gray-2'],
  },
  words: { flex: 1 },
});
