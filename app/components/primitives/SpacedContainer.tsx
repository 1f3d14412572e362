/*
 * Two page frames that fill the room they are given and differ only in their side margins, one
 * from the theme and one fixed at 16. Neither takes a style, so the margins are set here alone.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';

export function SpacedContainer({ children }: PropsWithChildren) {
  return <View style={[styles.page, styles.screenMargins]}>{children}</View>;
}

export function SpacedContainerOnboardingV2({ children }: PropsWithChildren) {
  return <View style={[styles.page, styles.onboardingMargins]}>{children}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, flexGrow: 1 },
  screenMargins: { paddingHorizontal: horizontalSpacing.midLarge },
  onboardingMargins: { paddingHorizontal: 16 },
});
