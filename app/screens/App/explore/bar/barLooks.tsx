/*
 * Describes how the search bar looks in each search generation: wording, icons, text components
 * and sizes. Both looks are constants, built once when the module loads. useBarLook picks one by
 * generation and then adapts its type and badge to the window width.
 */
import { colors, Icon, radius, shadows, Text, Typography } from 'korvane';
import type { ComponentType, ReactNode } from 'react';
import { type TextProps, useWindowDimensions } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';

export type BadgeSizes = { size: number; iconSize: number; logoSize: number };

/** All that tells the two generations of the bar apart. */
export type BarLook = {
  joiner: string;
  anyTime: string;
  backIcon: ReactNode;
  filtersIcon: ReactNode;
  filtersShadow?: string;
  summaryRadius: number;
  Label: ComponentType<TextProps>;
  Details: ComponentType<TextProps>;
  Temperature: ComponentType<TextProps>;
  sunSize: number;
  badge?: BadgeSizes;
};

/**
 * Scaled once at load, so it does not follow later changes of the window. The v1 badge is always 6
 * larger than its icon.
 */
const V1_ICON = moderateScale(12);

/**
 * The text components are made at module level on purpose: created during a render, they would be
 * new types each time, and React would remount them.
 */
export const BAR_LOOKS: Record<SearchGeneration, BarLook> = {
  v1: {
    joiner: ' by ',
    anyTime: 'Any Time',
    backIcon: <LagunexSvg icon="ChevronLeft" color={colors['blackAlpha-full']} width={22} height={22} />,
    filtersIcon: (
      <LagunexSvg
        icon="Filter"
        color={colors['blackAlpha-full']}
        width={moderateScale(24)}
        height={moderateScale(24)}
      />
    ),
    summaryRadius: radius.full,
    // The style comes after the spread and merges the caller's: placed before it, a caller's style
    // would drop the letter spacing.
    Label: (props) => (
      <Text preset="subheadline" weight="bold" {...props} style={[{ letterSpacing: -0.2 }, props.style]} />
    ),
    Details: (props) => <Text preset="subheadline-small" color="secondary" {...props} />,
    Temperature: (props) => <Text preset="subheadline-small" weight="regular" {...props} />,
    sunSize: moderateScale(16),
    badge: { size: V1_ICON + 6, iconSize: V1_ICON, logoSize: V1_ICON * 1.2 },
  },
  v2: {
    joiner: ' in ',
    anyTime: 'Anytime',
    backIcon: <Icon name="caret-left" color="accent-950" width={20} height={20} />,
    filtersIcon: <Icon name="sliders" color="text-primary" width={20} height={20} />,
    filtersShadow: shadows.card,
    summaryRadius: 26,
    Label: (props) => <Typography size="sm" emphasized {...props} />,
    Details: (props) => <Typography size="xxs" emphasized color="text-secondary" {...props} />,
    Temperature: (props) => <Typography size="sm" color="secondary" {...props} />,
    sunSize: 16,
    badge: { size: 16, iconSize: 10, logoSize: 12 },
  },
};

const NARROW = 375;
const NARROWEST = 360;

/** So that the place stays readable, a narrow window gets smaller type, and the narrowest no badge. */
export function useBarLook(variant: SearchGeneration): BarLook {
  const { width } = useWindowDimensions();
  // A width of exactly 375 still counts as wide, and gets the constant itself instead of a new
  // object.
  if (width >= NARROW) return BAR_LOOKS[variant];
  const { Label, Details, badge } = BAR_LOOKS.v2;
  // Wording, icons and radius stay those of the variant. At 360 the badge is the v2 one of size
  // 16, at 359 there is none.
  return { ...BAR_LOOKS[variant], Label, Details, badge: width < NARROWEST ? undefined : badge };
}
