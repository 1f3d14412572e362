import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';

/** A hot tub under the winter sky: what the Nivlo pass is for. */
export function NivloPicture() {
  return (
    <View style={styles.picture}>
      <LagunexSvg icon="NivloNew" width="100%" height="100%" />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: '50%',
    maxWidth: 220,
    aspectRatio: 166 / 110,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors['whiteAlpha-12'],
  },
});
