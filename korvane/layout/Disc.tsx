import { StyleSheet, View, type ViewProps } from 'react-native';
import { radius } from '../tokens/radius';

/** A circle, with its content cut to it and in its middle. */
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
