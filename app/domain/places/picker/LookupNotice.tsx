import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, Text } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';

type Props = {
  title: string;
  message: string;
  isRetrying?: boolean;
  /** Without it there is nothing to try again. */
  onRetry?(): void;
};

/** Says why the typed text brought no suggestions. */
export function LookupNotice({ title, message, isRetrying, onRetry }: Props) {
  useAnnouncement(`${title}. ${message}`);

  return (
    <View style={styles.notice}>
      <View role="alert" style={styles.words}>
        <Text preset="p" weight="bold" text={title} numberOfLines={2} />
        <Text preset="h5" weight="regular" text={message} style={styles.message} />
      </View>
      {onRetry && <Button preset="smallPrimary" text="Try again" loading={isRetrying} onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignItems: 'flex-start',
    gap: presets[3],
    marginTop: presets[3],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  // A word may be longer than the line.
  words: { alignSelf: 'stretch' },
  message: { marginTop: presets[1], color: colors['text-secondary'] },
});
