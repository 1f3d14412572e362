import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { colors, IconButton, LinearGradient, presets, radius, shadows, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Duck from '@/assets/duck.svg';
import { mayGoBack } from '@/core/navigation/stackRules';

/** The body of a screen whose route exists before its feature does. */
export function NotBuiltYet({ title, children }: { title: string; children?: ReactNode }) {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const { key } = useRoute();
  const hasWayBack = useNavigationState(({ routes }) => {
    const place = routes.findIndex((route) => route.key === key);
    return place > 0 && mayGoBack(routes.slice(0, place + 1));
  });
  const isInTab = navigation.getParent() !== undefined;
  const canGoBack = !isInTab && hasWayBack;

  return (
    <LinearGradient colors={[colors['accent-100'], colors['background-primary']]} style={styles.screen}>
      {canGoBack && (
        <View style={[styles.back, { top: insets.top + presets[3] }]}>
          <IconButton
            icon="caret-left"
            variant="tertiary"
            shadow
            accessibilityLabel="Go back"
            onPress={() => navigation.goBack()}
          />
        </View>
      )}
      <View aria-hidden style={styles.pond}>
        <Duck width={120} height={120} />
      </View>
      <Text role="heading" preset="title-2" style={styles.centred}>
        {title}
      </Text>
      <Text color="secondary" style={styles.centred}>
        This screen is not built yet.
      </Text>
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: presets[1], padding: presets[5] },
  back: { position: 'absolute', left: presets[3] },
  pond: {
    marginBottom: presets[4],
    padding: presets[5],
    borderRadius: radius.full,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
  centred: { textAlign: 'center' },
});
