/*
 * Heads the welcome step with a picture, a greeting and a subtitle chosen by the caller. The close
 * button lies over the picture and exists only when the caller passes a handler.
 */
import { presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavGlyph } from '@/components/frames/header-scaffold/NavGlyph';
import Poolside from './poolside.svg';

/**
 * Leaving out `onClose` makes the step one that can't be skipped from here.
 */
type Props = { subtitle: string; onClose?(): void };

export function WelcomeHeader({ subtitle, onClose }: Props) {
  // The picture is not moved down by the inset, so the button has to add it to stay clear of the
  // status bar.
  const { top } = useSafeAreaInsets();

  return (
    <View>
      <View style={styles.picture}>
        <Poolside aria-hidden width="100%" height="100%" style={StyleSheet.absoluteFill} />
      </View>
      {onClose && (
        <Touchable aria-label="Close" onPress={onClose} style={[styles.close, { top: top + presets[2] }]}>
          <NavGlyph name="close" />
        </Touchable>
      )}
      <View style={styles.words}>
        <Text role="heading" preset="title-2" weight="bold" style={styles.centred}>
          Welcome to Lagunex!
        </Text>
        <Text color="secondary" style={styles.centred}>
          {subtitle}
        </Text>
      </View>
    </View>
  );
}

/**
 * The ratio gives the picture its height from its width: 400 wide is 250 high. The button is
 * positioned absolutely and so takes no room in the layout.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1.6 },
  close: { position: 'absolute', left: presets[3], padding: 5, borderRadius: radius.full },
  words: { gap: presets[1], marginTop: presets[2], paddingHorizontal: presets[4] },
  centred: { textAlign: 'center' },
});
