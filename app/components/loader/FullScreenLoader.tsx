/*
 * Centres a `DotsLoader` in a safe-area view that fills its parent, with dots of size 8 instead of
 * 12.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DotsLoader } from './DotsLoader';

export function FullScreenLoader() {
  return (
    <SafeAreaView style={styles.screen}>
      <DotsLoader size={8} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
