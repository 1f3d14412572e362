/*
 * Draws a small filled dot. The caller's `style` comes last and can override both size and colour;
 * the radius of 12 keeps a square dot round up to 24 wide.
 */
import { colors } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';

type BulletProps = { color?: string; style?: StyleProp<ViewStyle> };

export function Bullet({ color = colors['text-primary'], style }: BulletProps) {
  return <View style={[styles.bullet, { backgroundColor: color }, style]} />;
}

const styles = StyleSheet.create({
  bullet: { width: moderateScale(6), height: moderateScale(6), borderRadius: 12 },
});
