import { StyleSheet, View } from 'react-native';
import { color, verticalSpacing } from '@/components';

export function ListingSectionDivider() {
  return <View style={styles.line} />;
}

const styles = StyleSheet.create({
  line: { height: 1, marginVertical: verticalSpacing.large, backgroundColor: color.separator },
});
