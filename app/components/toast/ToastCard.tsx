import { colors, presets, radius, shadows } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePresence } from '@/components/modal/usePresence';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useAnnouncement } from '@/components/useAnnouncement';
import { useEscapeKey } from './useEscapeKey';

const SLIDE_OUT_MS = 400;

type Props = {
  /** What a screen reader says. Without it there is no card. */
  message: string | undefined;
  isVisible: boolean;
  /** Reaches from one side margin of the screen to the other. */
  wide?: boolean;
  onEscape?(): void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export function ToastCard({ message, isVisible, wide = false, onEscape, style, children }: Props) {
  // The host only moves a hidden toast off the screen, where Tab would still find its buttons.
  const { isPresent } = usePresence(isVisible, SLIDE_OUT_MS);
  useAnnouncement(isVisible ? message : undefined);
  useEscapeKey(isVisible ? onEscape : undefined);
  if (!message || !isPresent) return null;

  return (
    <View
      accessible
      role="alert"
      aria-hidden={!isVisible}
      style={[styles.card, wide ? styles.wide : styles.narrow, style]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2] + presets[1],
    paddingHorizontal: presets[3],
    paddingVertical: presets[2] + presets[1],
    borderRadius: radius.sm,
    backgroundColor: colors.white,
    boxShadow: shadows.floating,
    userSelect: 'none',
  },
  narrow: { width: '90%' },
  wide: { alignSelf: 'stretch', marginHorizontal: horizontalSpacing.midLarge },
});
