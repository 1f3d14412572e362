/*
 * Builds the styles for the parts of a radio card, taking `selected` where the colours depend on
 * it.
 */
import type { ViewStyle } from 'react-native';
import { colors } from '../../tokens/colors';

/**
 * The border is 1 wide in both states, so choosing a card changes its colours without shifting its
 * content.
 */
export function getRadioSelectorContainerStyle(selected: boolean): ViewStyle {
  return {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 28,
    paddingVertical: 20,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors[selected ? 'accent-500' : 'border-primary'],
    backgroundColor: colors[selected ? 'accent-50' : 'background-primary'],
  };
}

export function getRadioSelectorContentStyle(): ViewStyle {
  return { flex: 1, gap: 4 };
}

/**
 * When label and badge do not fit side by side, the badge wraps to the next line.
 */
export function getRadioSelectorLabelContainerStyle(): ViewStyle {
  return { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 };
}

/**
 * A radius of half the width makes a circle, and centring leaves (20 - 8) / 2 = 6 around the inner
 * dot.
 */
export function getRadioButtonContainerStyle(selected: boolean): ViewStyle {
  return {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors[selected ? 'accent-500' : 'control-off'],
    backgroundColor: colors[selected ? 'accent-500' : 'transparent'],
  };
}

export function getRadioButtonInnerStyle(): ViewStyle {
  return { width: 8, height: 8, borderRadius: 4, backgroundColor: colors['whiteAlpha-full'] };
}

export function getRecommendedBadgeContainerStyle(): ViewStyle {
  return { flexDirection: 'row', alignItems: 'center', flexShrink: 0, gap: 8 };
}
