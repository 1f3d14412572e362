/*
 * Draws the foot of the offer sheet: a row with the payment method, the main button and the
 * disclaimer, each a press target of its own. It decides nothing about versions or prices; label,
 * discount and original price arrive ready, and presses go straight back to the parent's handlers.
 * The disclaimer's text is split into plain, underlined and struck runs by another component,
 * which takes its type from the text around it.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MIN_TARGET } from '../controls/PressTarget';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { SummerPassDisclaimerContent } from './SummerPassDisclaimerContent';

const MARK_SIZE = 24;

export type SummerPassFooterProps = {
  /** Draws the mark of the chosen payment method. */
  paymentIcon: ComponentType<{ width: number; height: number }>;
  paymentCopy?: string;
  onPayment?: () => void;
  ctaLabel: string;
  hasDiscount: boolean;
  /**
   * Struck through after the label, and only if hasDiscount is set too: "Join for $74" is then
   * followed by "$99".
   */
  originalPrice?: string;
  onCta: () => void;
  disclaimerCopy: string;
  onDisclaimerTerms?: () => void;
};

/**
 * The icon is renamed with a capital because JSX takes a lowercase tag for a built-in element, not
 * for a component held in a variable.
 */
export function SummerPassFooter({
  paymentIcon: PaymentIcon,
  paymentCopy,
  onPayment,
  ctaLabel,
  hasDiscount,
  originalPrice,
  onCta,
  disclaimerCopy,
  onDisclaimerTerms,
}: SummerPassFooterProps) {
  // The larger of inset and preset is used, not their sum: a device without a bottom inset still
  // gets some space, and one with a large inset gets no extra.
  const insets = useSafeAreaInsets();

  // onPayment and onDisclaimerTerms are optional; without them their rows are still drawn, and a
  // press has no effect.
  return (
    <View style={[styles.footer, { paddingBottom: Math.max(insets.bottom, presets[2]) }]}>
      <Touchable onPress={() => onPayment?.()} style={styles.payment}>
        <View aria-hidden style={styles.mark}>
          <PaymentIcon width={MARK_SIZE} height={MARK_SIZE} />
        </View>
        <Typography weight="semibold" color="text-on-inverse-primary" lineHeight={20} style={styles.method}>
          {paymentCopy}
        </Typography>
        <Icon name="caret-right" width={20} color="whiteAlpha-full" />
      </Touchable>

      <Touchable pressedOpacity={0.9} onPress={() => onCta()} style={styles.button}>
        <Typography weight="bold" color="text-on-accent" style={styles.label}>
          {ctaLabel}
        </Typography>
        {hasDiscount && !!originalPrice && (
          <Typography weight="bold" color="pass-sale-green" style={styles.struck}>
            {originalPrice}
          </Typography>
        )}
      </Touchable>

      <Touchable onPress={() => onDisclaimerTerms?.()} style={styles.disclaimer}>
        <Typography weight="semibold" fontSize={10} lineHeight={14} color="text-on-inverse-secondary">
          <SummerPassDisclaimerContent disclaimerCopy={disclaimerCopy} />
        </Typography>
      </Touchable>
    </View>
  );
}

/**
 * The method's text takes all the free width and so pushes the caret to the far edge. Heights are
 * minimums, not fixed, so that wrapped or enlarged text makes a row grow instead of being cut off.
 */
const styles = StyleSheet.create({
  footer: {
    gap: presets[1],
    paddingHorizontal: presets[4],
    paddingTop: presets[1],
    backgroundColor: colors['pass-footer-blue'],
  },
  payment: { minHeight: MIN_TARGET, flexDirection: 'row', alignItems: 'center', gap: 12 },
  mark: { width: MARK_SIZE, height: MARK_SIZE, alignItems: 'center', justifyContent: 'center' },
  method: { flex: 1, paddingVertical: presets[1] },
  button: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    paddingHorizontal: presets[3],
    paddingVertical: presets[1],
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  label: { flexShrink: 1, textAlign: 'center' },
  struck: { textDecorationLine: 'line-through' },
  disclaimer: { minHeight: MIN_TARGET, justifyContent: 'center', paddingVertical: presets[2] },
});
