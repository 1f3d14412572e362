/*
 * Stacks a picture, a title and a message in a centred column, with a button below when there is
 * an action.
 */
import { Button, presets, Text } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';

type Props = {
  picture: IconName;
  title: string;
  message: string;
  /**
   * Without it no button is drawn, and `onPress` has nothing to call it.
   */
  action?: string;
  onPress?(): void;
};

/** Stands where there is nothing to show, in the middle of a scroll area, and may offer a way on. */
export function Notice({ picture, title, message, action, onPress }: Props) {
  // The picture takes a fifth of the window, up to 164: a height of 700 gives 140, and from 820 on
  // it stays at 164.
  const { height } = useWindowDimensions();
  useAnnouncement(title);

  return (
    <View style={styles.notice}>
      <LagunexSvg icon={picture} height={Math.min(164, height / 5)} />
      <View role="alert" style={styles.words}>
        <Text weight="semibold" style={styles.centred}>
          {title}
        </Text>
        <Text preset="subheadline" color="secondary" style={styles.centred}>
          {message}
        </Text>
      </View>
      {action && (
        <Button buttonStyle="capsule" onPress={onPress} style={styles.button}>
          {action}
        </Button>
      )}
    </View>
  );
}

/**
 * `flexGrow` takes the parent's spare height, without which there would be no middle to stand in.
 */
const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[4],
    padding: presets[4],
  },
  words: { maxWidth: 320, gap: presets[2] },
  centred: { textAlign: 'center' },
  button: { minWidth: 180 },
});
