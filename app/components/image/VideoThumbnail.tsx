import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';

/** A play mark in the middle of its parent. */
export function VideoThumbnail() {
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <LagunexSvg icon="Play" />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
