/*
 * Shows a heading and one full-width button whose words and action both come from the caller. It
 * is built to be the last thing on a page, since it pads itself against the bottom edge of the
 * screen.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing, LagunexSvg } from '@/components';

type Props = { text: string; onPress(): void };

/** Ends a page of passes with a link to the help about them. */
export function LearnAboutPasses({ text, onPress }: Props) {
  // The inset depends on the device and is known only while rendering, so the bottom padding is
  // added inline: an inset of 34 comes on top of `presets[4]`.
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.learn, { paddingBottom: bottom + presets[4] }]}>
      <Text role="heading" preset="title-4" weight="bold">
        Learn more about Passes
      </Text>
      <Button preset="fullWidthInverse" onPress={onPress} accessibilityLabel={text}>
        <LagunexSvg icon="PassesOutlined" color={colors['text-accent']} style={styles.ticket} />
        {text}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  learn: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[4] },
  ticket: { marginRight: presets[2] },
});
