import { LinearGradient } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';
import { offerBackground } from './passStyles';

/** A hot tub under the winter sky: what the Nivlo pass is for. */
export function NivloPicture() {
  return (
    <LinearGradient colors={offerBackground.nivlo} style={styles.picture}>
      <LagunexSvg icon="NivloNew" width="100%" height="100%" />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: '50%',
    maxWidth: 220,
    aspectRatio: 166 / 110,
    borderRadius: 10,
    overflow: 'hidden',
  },
});
