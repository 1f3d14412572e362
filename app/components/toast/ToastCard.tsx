import { colors, presets, radius, shadows } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnnouncement } from '@/components/useAnnouncement';

type Props = {
  /** What a screen reader says. Without it there is no card. */
  message: string | undefined;
  isVisible: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export function ToastCard({ message, isVisible, style, children }: Props) {
  useAnnouncement(isVisible ? message : undefined);
  if (!message) return null;

  // The last toast stays mounted off the screen, where a screen reader must not find it.
  return (
    <View accessible role="alert" aria-hidden={!isVisible} style={[styles.card, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '90%',
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2] + presets[1],
    paddingHorizontal: presets[3],
    paddingVertical: presets[2] + presets[1],
    borderRadius: radius.md,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.floating,
  },
});
