import { colors } from 'korvane';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** The way in and the selection both begin with it, so that one goes over into the other. */
export const PoolPassesSpinner = () => (
  <View style={styles.screen}>
    <ActivityIndicator size="large" accessibilityLabel="Loading" color={colors['background-accent']} />
  </View>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors['background-secondary'],
  },
});
