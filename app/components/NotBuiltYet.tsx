/*
 * Fills a route with a title, a duck and a fixed sentence, so that navigation can already lead
 * there. The back button is always mounted and decides for itself whether to show. Steps of
 * onboarding get a second button, which leaves through `navigateOut`, and the caller's children
 * come last.
 */
import { useRoute } from '@react-navigation/native';
import { colors, LinearGradient, presets, radius, shadows, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Duck from '@/assets/duck.svg';
import { Button } from '@/components/button/Button';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import { FloatingBackButton } from './FloatingBackButton';

/** The body of a screen whose route exists before its feature does. */
export function NotBuiltYet({ title, children }: { title: string; children?: ReactNode }) {
  // The route's name decides: 'Onboarding_Photos' gets the extra button, 'Photos' does not.
  // `useRoute` throws outside a navigator's screen, so this component can only be used within one.
  const isOnboardingStep = useRoute().name.startsWith('Onboarding_');

  return (
    <LinearGradient colors={[colors['accent-100'], colors['background-primary']]} style={styles.screen}>
      <FloatingBackButton />
      <View aria-hidden style={styles.pond}>
        <Duck width={120} height={120} />
      </View>
      <Text role="heading" preset="title-2" style={styles.centred}>
        {title}
      </Text>
      <Text color="secondary" style={styles.centred}>
        This screen is not built yet.
      </Text>
      {/* A resumed listing has nothing else beneath its steps. */}
      {isOnboardingStep && (
        <Button preset="mediumBlue" text="Finish later" onPress={navigateOut} style={styles.later} />
      )}
      {children}
    </LinearGradient>
  );
}

/**
 * The pond has no size of its own: the square duck plus even padding makes it square, and the full
 * radius then makes it a circle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: presets[1], padding: presets[5] },
  pond: {
    marginBottom: presets[4],
    padding: presets[5],
    borderRadius: radius.full,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
  later: { marginTop: presets[4] },
  centred: { textAlign: 'center' },
});
