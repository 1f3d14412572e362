import { colors } from 'korvane';
import { StyleSheet } from 'react-native';
import { Bullet } from '@/components';

/** Parts two facts of a line. */
export const Dot = () => <Bullet color={colors['neutralLight-500']} style={styles.dot} />;

const styles = StyleSheet.create({
  dot: { width: 4, height: 4 },
});
