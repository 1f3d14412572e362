import { StyleSheet } from 'react-native';
import { Bullet, palette } from '@/components';

/** Parts two facts of a line. */
export const Dot = () => <Bullet color={palette.grayLight} style={styles.dot} />;

const styles = StyleSheet.create({
  dot: { width: 4, height: 4 },
});
