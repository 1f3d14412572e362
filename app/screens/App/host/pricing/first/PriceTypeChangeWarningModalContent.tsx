/*
 * Asks the host to confirm a change of pricing type, with text chosen by the type being switched
 * to. It holds no state: both buttons call back to the owner, which makes the switch and closes
 * the sheet. An optional warning from the owner is added in bold under the standard text.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import type { PricingDisplayType } from './pricingTypes';

/**
 * The message is text, stress and rest joined in that order, with stress in bold.
 */
type Warning = { title: string; text: string; stress?: string; rest?: string; confirm: string };

/**
 * The stressed part carries its own spaces on both sides, since the parts are joined without any.
 * The Record type makes a new display type fail to compile until it has a warning here.
 */
const WARNINGS: Record<PricingDisplayType, Warning> = {
  'per-guest': {
    title: 'Are you sure you want to switch to per guest pricing?',
    text: 'Hosts on per-guest pricing typically earn',
    stress: ' 10-15% less ',
    rest: 'than hosts on tiered pricing',
    confirm: 'Change to per guest pricing',
  },
  flat: {
    title: 'Are you sure you want to switch to Full day pricing?',
    text: 'Full day pricing is recommended for venues that are hosting large events',
    confirm: 'Change to full day pricing',
  },
  tiers: {
    title: 'Tiered pricing is recommended',
    text: 'Hosts on tiered pricing typically earn 10-15% more than per-guest pricing',
    confirm: 'Change to tiered pricing',
  },
};

type Props = {
  toType: PricingDisplayType;
  /** What else changes with it. */
  warning?: string;
  onConfirm(): void;
  onDismiss(): void;
};

export function PriceTypeChangeWarningModalContent({ toType, warning, onConfirm, onDismiss }: Props) {
  // For "flat" and "tiers", stress and rest are undefined and render nothing.
  const { title, text, stress, rest, confirm } = WARNINGS[toType];
  return (
    <View style={styles.content}>
      <Text role="heading" preset="title-3">
        {title}
      </Text>
      <Text color="secondary">
        {text}
        <Text weight="bold">{stress}</Text>
        {rest}
      </Text>
      {!!warning && <Text weight="bold">{warning}</Text>}
      <View style={styles.buttons}>
        <Button preset="fullWidthBlue" text={confirm} onPress={onConfirm} />
        <Button preset="fullWidthGhost" text="Nevermind" onPress={onDismiss} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[2], paddingTop: presets[2], paddingBottom: presets[2] },
  buttons: { gap: presets[1], paddingTop: presets[3] },
});
