/*
 * Draws a bar with a back arrow and a centred logo. The arrow and, while somebody listens through
 * `onBack`, the phone's back button run the same handler, so both ways out behave alike.
 */
import { colors, presets, Touchable } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Logo from '@/assets/logo-white.svg';
import { LagunexSvg } from '@/components';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { backButton } from '@/platform/backButton';

export function NavHeader({ onBack }: { onBack?: () => void }) {
  const navigation = useAppNavigation();

  // `onBack` runs first, while the screen is still there. The arrow ignores the result; `true` is
  // for the back button, where React Native's convention reads it as handled.
  function handleBack() {
    onBack?.();
    navigation.goBack();
    return true;
  }

  // Whoever waits for `onBack` must hear of the phone's back button, too.
  const takesBackButton = useIsScreenFocused() && !!onBack;
  // Sees the newest `onBack` at each press, so a new function on every render needs no new
  // subscription.
  const onBackButton = useEffectEvent(handleBack);
  useEffect(
    () => (takesBackButton ? backButton.onPress(() => onBackButton()) : undefined),
    [takesBackButton],
  );

  return (
    <View style={styles.header}>
      <View style={styles.side}>
        <Touchable aria-label="Back" onPress={handleBack} style={styles.back}>
          <LagunexSvg icon="ChevronLeft" width={24} height={24} color={colors.white} />
        </Touchable>
      </View>
      <Logo role="img" aria-label="Lagunex" width={126} height={28} />
      <View style={styles.side} />
    </View>
  );
}

/**
 * Both sides take equal shares of the free width, which keeps the logo in the middle though only
 * one side has a button.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', padding: presets[1] },
  side: { flex: 1 },
  back: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
