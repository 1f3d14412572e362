/*
 * Draws a selectable card with an icon, a label and a smaller second line, which behaves as a
 * checkbox. The parent owns the selection: a press reports the opposite of the current state, and
 * the card changes its look once the new state comes back.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../controls/Touchable';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconNames';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import type { FilterCardProps } from '../FilterCardProps';

/**
 * Shared by the card and the border laid over it, whose curves would part if the two differed.
 */
const CORNER = 16;

type TimeWindowItemProps = FilterCardProps & {
  sublabel: string;
  iconName: IconName;
  /** Only as high as its content. */
  compact?: boolean;
};

/**
 * Being a checkbox and not a radio button, a selected card can be pressed again to report false.
 * The caller's style comes last and so wins over the card's own, including the disabled opacity.
 */
export function TimeWindowItem({
  label,
  sublabel,
  iconName,
  selected,
  onChange,
  compact = false,
  disabled = false,
  style,
  testID,
}: TimeWindowItemProps) {
  // Colours the icon and label alike; the second line stays secondary in both states.
  const color = selected ? 'text-primary' : 'text-secondary';

  return (
    <Touchable
      role="checkbox"
      aria-checked={selected}
      disabled={disabled}
      onPress={() => onChange(!selected)}
      style={[
        styles.card,
        !compact && styles.tall,
        selected && styles.selected,
        disabled && styles.disabled,
        style,
      ]}
      testID={testID}
    >
      {selected && <View style={[StyleSheet.absoluteFill, styles.border]} />}
      <Icon name={iconName} width={32} color={color} style={styles.icon} />
      <Typography weight="semibold" color={color} style={styles.text}>
        {label}
      </Typography>
      <Typography
        weight="semibold"
        fontSize="font/size/xs"
        lineHeight="font/leading/5"
        color="text-secondary"
        style={styles.text}
      >
        {sublabel}
      </Typography>
    </Touchable>
  );
}

/**
 * The tall style sets a minimum and not a fixed height, so longer text can still stretch the card.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    borderRadius: CORNER,
    backgroundColor: colors['neutralDark-900'],
  },
  tall: { minHeight: 120 },
  selected: { backgroundColor: colors['card-alternate-selected-background'] },
  // Laid over the card, so that choosing it moves nothing.
  border: {
    borderWidth: 1.5,
    borderRadius: CORNER,
    borderColor: colors['border-accent'],
  },
  disabled: { opacity: 0.6 },
  icon: { marginBottom: presets[1] },
  text: { textAlign: 'center' },
});
