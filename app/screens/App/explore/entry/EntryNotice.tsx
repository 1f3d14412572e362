/*
 * Fills the screen with a centred picture, a title, a message and a single button, all supplied by
 * the caller. The title is also passed to useAnnouncement.
 */
import { Button, presets, Typography } from 'korvane';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';

type Props = { picture: IconName; title: string; message: string; action: string; onPress(): void };

/** Stands where there is nothing to suggest, and offers a way on. */
export function EntryNotice({ picture, title, message, action, onPress }: Props) {
  // The picture takes a fifth of the window's height up to 164: about 133 in a window 667 high,
  // and 164 from 820 upwards. It follows a rotation, since the hook renders again with the new
  // size.
  const { height } = useWindowDimensions();
  useAnnouncement(title);

  return (
    <ScrollView contentContainerStyle={styles.notice}>
      <LagunexSvg icon={picture} height={Math.min(164, height / 5)} style={styles.picture} />
      <Typography role="heading" variant="title" emphasized style={styles.words}>
        {title}
      </Typography>
      <Typography color="text-secondary" style={styles.words}>
        {message}
      </Typography>
      <Button buttonStyle="capsule" onPress={onPress} style={styles.button}>
        {action}
      </Button>
    </ScrollView>
  );
}

/**
 * Growing to the full height centres the content on a tall screen, yet still lets it become longer
 * than the screen and scroll, for instance with large text.
 */
const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    padding: presets[4],
  },
  picture: { marginBottom: presets[2] },
  words: { maxWidth: 320, textAlign: 'center' },
  button: { minWidth: 180, marginTop: presets[3] },
});
