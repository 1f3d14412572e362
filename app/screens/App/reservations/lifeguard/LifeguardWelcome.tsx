/*
 * Draws the card that introduces the lifeguard offer: a picture across the full width, then a
 * heading and a question, both centred. It keeps no state; the picture's height is worked out anew
 * from the window at each render.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Poolside from './poolside.svg';

/** Says who is there for the guest. `name` can be empty. */
export function LifeguardWelcome({ name }: { name: string }) {
  // A short phone shows the price below it, too.
  const height = Math.min(PICTURE, useWindowDimensions().height * PICTURE_SHARE);

  return (
    <View style={styles.card}>
      <Poolside aria-hidden width="100%" height={height} preserveAspectRatio="xMidYMid slice" />
      <View style={styles.words}>
        <Text role="heading" preset="title-3" weight="bold" style={styles.centred}>
          {name ? `${name} can watch the water` : 'Somebody to watch the water'}
        </Text>
        <Text preset="subheadline" color="secondary" style={styles.centred}>
          A lifeguard is available for your booking. Would you like one on duty while you swim?
        </Text>
      </View>
    </View>
  );
}

const PICTURE = 136;
/**
 * On a window 800 high this gives 128, below PICTURE. On one 900 high it would give 144, so
 * PICTURE caps it at 136.
 */
const PICTURE_SHARE = 0.16;

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: radius.xl, backgroundColor: colors['accent-100'] },
  words: {
    gap: presets[1],
    paddingHorizontal: presets[3],
    paddingTop: presets[2] + presets[1],
    paddingBottom: presets[3],
  },
  centred: { textAlign: 'center' },
});
