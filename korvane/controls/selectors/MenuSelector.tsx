/*
 * Draws one row of a menu as a radio button, with an icon on a coloured ground and a label. The
 * variant selects the label and icon, and together with `selected` it selects the colours and icon
 * size. The row keeps no state: the caller sets `selected` and passes its handler with the other
 * touchable props. `memo` compares props by identity, so a new handler or style object on each
 * render draws the row again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { addAdditionalSpaces } from '../../copy/onboarding/addAdditionalSpaces';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconNames';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { Touchable, type TouchableProps } from '../Touchable';

/**
 * `resting` serves all variants alike; the two others apply once a row is selected.
 */
const CIRCLES = {
  resting: { fill: colors['background-quaternary'], iconColor: 'secondary', iconSize: 20 },
  selected: { fill: colors['accent-500'], iconColor: 'white', iconSize: 24 },
  selectedSuggestion: { fill: colors['neutralLight-900'], iconColor: 'white', iconSize: 20 },
};

const { menuOptions } = addAdditionalSpaces;

/**
 * `satisfies` checks the icon names while `as const` keeps the exact entries.
 * `MenuSelectorVariant` is taken from the keys, so a new entry here is at once a valid variant.
 */
const SPACE_GROUPS = {
  suggested: { label: menuOptions.suggested, icon: 'lightbulb' },
  'pool-and-spa': { label: menuOptions.poolAndSpa, icon: 'pool-empty' },
  backyard: { label: menuOptions.backyard, icon: 'backyard' },
  'sports-courts': { label: menuOptions.sportsCourts, icon: 'tennis' },
  'wellness-spaces': { label: menuOptions.wellnessSpaces, icon: 'barbell' },
  'passion-spaces': { label: menuOptions.passionSpaces, icon: 'guitar' },
  'something-else': { label: menuOptions.somethingElse, icon: 'sparkle' },
} as const satisfies Record<string, { label: string; icon: IconName }>;

export type MenuSelectorVariant = keyof typeof SPACE_GROUPS;

/**
 * `children` is left out because the row draws its own content.
 */
type MenuSelectorProps = Omit<TouchableProps, 'children'> & {
  variant: MenuSelectorVariant;
  selected?: boolean;
};

/** One group of spaces in a menu. The rows belong in a view with the role "radiogroup". */
export const MenuSelector = memo(function MenuSelector({
  variant,
  selected = false,
  style,
  ...rest
}: MenuSelectorProps) {
  const { label, icon } = SPACE_GROUPS[variant];
  // A selected "suggested" gets the dark fill and an icon of 20, a selected "backyard" the accent
  // fill and an icon of 24. Unselected, both look the same.
  const selectedCircle = variant === 'suggested' ? CIRCLES.selectedSuggestion : CIRCLES.selected;
  const circle = selected ? selectedCircle : CIRCLES.resting;

  // `rest` follows the role, state and opacity, so a caller can override those. `style` is taken
  // out beforehand and merged, or it would replace the row's own styles.
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      pressedOpacity={0.7}
      {...rest}
      style={[styles.row, selected && styles.selected, style]}
    >
      <View style={[styles.circle, { backgroundColor: circle.fill }]}>
        <Icon name={icon} width={circle.iconSize} color={circle.iconColor} />
      </View>
      <Typography color={selected ? 'primary' : 'secondary'} style={styles.label}>
        {label}
      </Typography>
    </Touchable>
  );
});

/**
 * The ground has a fixed 36 by 36, so the label does not move when the icon grows from 20 to 24.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: presets[2],
    borderRadius: radius.md,
    backgroundColor: colors['background-primary'],
  },
  selected: { backgroundColor: colors['background-quaternary'] },
  circle: {
    width: 36,
    height: 36,
    padding: presets[1],
    borderRadius: radius.lg,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flexShrink: 1 },
});
