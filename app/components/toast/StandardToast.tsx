import { type ColorToken, colors, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { ToastConfigParams } from 'react-native-toast-message';
import { ToastCard } from './ToastCard';

type Props = ToastConfigParams<unknown> & { edge?: ColorToken; text1Lines?: number };

export function StandardToast({ text1, text2, isVisible, edge = 'accent-400', text1Lines = 2 }: Props) {
  return (
    <ToastCard message={[text1, text2].filter(Boolean).join('\n')} isVisible={isVisible}>
      <View style={[styles.edge, { backgroundColor: colors[edge] }]} />
      <View style={styles.texts}>
        {!!text1 && (
          <Text weight="bold" numberOfLines={text1Lines}>
            {text1}
          </Text>
        )}
        {!!text2 && (
          <Text preset="subheadline" color="secondary">
            {text2}
          </Text>
        )}
      </View>
    </ToastCard>
  );
}

const styles = StyleSheet.create({
  edge: { alignSelf: 'stretch', width: 4, borderRadius: 2 },
  texts: { flex: 1 },
});
