/*
 * Holds the styles that the older frame combines, and tells from their names whether its body
 * scrolls.
 */
import { colors } from 'korvane';
import { StatusBar, type ViewStyle } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';

/**
 * The height is known on Android only, hence the 0.
 */
const statusBar: ViewStyle = { paddingTop: StatusBar.currentHeight ?? 0 };
const outer: ViewStyle = { flex: 1, height: '100%', backgroundColor: colors['background-primary'] };
const inner: ViewStyle = { justifyContent: 'flex-start', alignItems: 'stretch' };

/**
 * The keys count as names too: one added here becomes a scrolling preset in `isNonScrolling`.
 */
export const presets = {
  fixed: { statusBar, outer, inner: { ...inner, flex: 1, width: '100%' } },
  scroll: { statusBar, outer, inner },
  notFullWidth: { paddingHorizontal: horizontalSpacing.midLarge },
  fullWidth: {},
} as const;

export const offsets = { none: 0 } as const;

export type ScreenPreset = keyof typeof presets;

export const isNonScrolling = (preset?: string | null) =>
  !preset || !Object.hasOwn(presets, preset) || preset === 'fixed';
