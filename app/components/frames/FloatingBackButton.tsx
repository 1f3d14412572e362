/*
 * Draws a back button over the top left corner of a screen, below the safe area inset, if the
 * nearest navigator is a stack whose routes allow going back from this one.
 */
import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { IconButton, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { mayGoBack } from '@/core/navigation/stackRules';

/** For a screen without a header. Draws nothing where there is no screen to go back to. */
export function FloatingBackButton() {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const { key } = useRoute();
  // Only the routes up to this one count, so screens opened above it do not alter the answer: in
  // [A, B, C], B judges [A, B]. A `place` of 0 is the first route and -1 an unknown key; both mean
  // no button.
  const hasWayBack = useNavigationState(({ type, routes }) => {
    const place = routes.findIndex((route) => route.key === key);
    return type === 'stack' && place > 0 && mayGoBack(routes.slice(0, place + 1));
  });
  if (!hasWayBack) return null;

  return (
    <View style={[styles.corner, { top: insets.top + presets[3] }]}>
      <IconButton
        icon="caret-left"
        variant="tertiary"
        shadow
        accessibilityLabel="Go back"
        onPress={() => navigation.goBack()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', left: presets[3] },
});
