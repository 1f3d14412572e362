import { Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/components';

export const NewBadge = () => (
  <View style={styles.pill}>
    <Text preset="caption" weight="bold" style={styles.words}>
      NEW
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: palette.blue },
  words: { fontSize: 12, color: palette.white },
});
