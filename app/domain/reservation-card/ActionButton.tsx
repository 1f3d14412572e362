/*
 * Draws one button of a reservation card from a `ReservationAction`, which brings the label, the
 * icon and whether the button is dark. What a press does is left to the caller.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import type { ReservationAction } from './chooseActions';

type Props = {
  action: ReservationAction;
  onPress(): void;
  iconInRight?: boolean;
  /** In place of the action's own colour. */
  backgroundColor?: string;
};

export function ActionButton({ action, onPress, iconInRight = false, backgroundColor }: Props) {
  const { cta, icon, isDarkCta } = action;
  // Icon and label share this colour, which follows `isDarkCta` alone. A `backgroundColor` passed
  // in doesn't change it, so the two must contrast.
  const ink = isDarkCta ? colors.white : colors['blackAlpha-full'];

  return (
    <Touchable
      onPress={onPress}
      style={[
        styles.button,
        { backgroundColor: backgroundColor ?? (isDarkCta ? colors['blackAlpha-full'] : colors['gray-2']) },
        iconInRight && styles.iconInRight,
      ]}
    >
      <LagunexSvg icon={icon} width={ICON} height={ICON} color={ink} />
      <Text preset="subheadline" weight="semibold" style={[styles.label, { color: ink }]}>
        {cta}
      </Text>
    </Touchable>
  );
}

const ICON = moderateScale(16);

/**
 * `iconInRight` only reverses the row, so the icon stays first in the markup. `flexShrink` lets a
 * long label wrap beside the icon instead of pushing it out.
 */
const styles = StyleSheet.create({
  button: {
    // As high as its neighbour, whose label may take two lines.
    flexGrow: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingVertical: 10,
    paddingHorizontal: presets[2],
    borderRadius: 100,
  },
  iconInRight: { flexDirection: 'row-reverse' },
  label: { flexShrink: 1 },
});
