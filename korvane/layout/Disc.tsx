import { StyleSheet, View, type ViewProps } from 'react-native';
import { radius } from '../tokens/radius';

/** A circle that centres its content and cuts it to its shape. */
export function Disc({ side, style, ...rest }: ViewProps & { side: number }) {
  return <View {...rest} style={[styles.disc, { width: side, height: side }, style]} />;
}

const styles = StyleSheet.create({
  disc: {
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    overflow: 'hidden',
  },
});
