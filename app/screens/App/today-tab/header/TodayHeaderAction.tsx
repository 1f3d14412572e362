/*
 * Greets the guest and leads on to Explore with a button. The greeting follows the user store by
 * itself, so a change of user redraws it without the button.
 */
import { colors, radius, shadows, Text, TextGroup, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { verticalSpacing } from '@/components/theme/spacing';
import { useUserStore } from '@/core/stores/userStore';
import { useExplore } from '@/screens/App/today-tab/useExplore';

export function TodayHeaderAction() {
  const explore = useExplore();

  // The arrow keeps the press event from reaching explore as an argument.
  return (
    <View style={styles.block}>
      <Greeting />
      <Touchable onPress={() => explore()} style={styles.button}>
        <Text preset="headline" weight="bold" color="white" style={styles.centred}>
          Plan a Pool day
        </Text>
      </Touchable>
    </View>
  );
}

function Greeting() {
  // Reduced to a boolean, so only signing in or out changes it.
  const isSignedIn = useUserStore((state) => !!state.user?.id);
  const firstName = useUserStore((state) => state.user?.firstname);

  // `||` and not `??`, so that an empty first name gives "Guest!" too.
  return (
    <TextGroup
      role="heading"
      preset="title-1"
      weight="extrabold"
      color="white"
      numberOfLines={4}
      maxFontSizeMultiplier={1.3}
      style={styles.greeting}
    >
      {isSignedIn ? `Welcome back,\n${firstName || 'Guest!'}` : 'Hey, let’s book your first Lagunex.'}
    </TextGroup>
  );
}

/**
 * The 66 added to the shadow's colour is its alpha in hex: 102 of 255, or 40%.
 */
const styles = StyleSheet.create({
  block: { gap: verticalSpacing.medium },
  greeting: {
    textShadowColor: `${colors['accent-950']}66`,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 12,
  },
  button: {
    minHeight: 52,
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
    boxShadow: shadows.control,
  },
  centred: { textAlign: 'center' },
});
