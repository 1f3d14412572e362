/*
 * Tells the guest that a list could not be loaded, and offers the ways on that can help. The two
 * flags from the caller decide which words and buttons appear; the message itself is both
 * announced on arrival and shown as an alert.
 */
import { Button, presets } from 'korvane';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CentredText } from '@/components/text/CentredText';
import { useAnnouncement } from '@/components/useAnnouncement';
import { EmptyListNotice } from '@/screens/App/favorites/lists/EmptyListNotice';

const MESSAGE = 'There was an issue loading the details, please try again';

type Props = {
  /** The network works, so perhaps the list no longer exists. */
  mayBeGone: boolean;
  /** Absent where trying again cannot help. */
  onRetry?(): void;
  onLeave(): void;
};

/**
 * A list id that is not valid comes with mayBeGone and no onRetry, so leaving is the only button
 * and takes the accent. A refusal by the server gives both buttons, with leaving as the ghost. Any
 * other failure gives the retry alone.
 */
export function DetailsFailure({ mayBeGone, onRetry, onLeave }: Props) {
  useAnnouncement(MESSAGE);

  return (
    <ScrollView style={styles.frame} contentContainerStyle={styles.content}>
      <EmptyListNotice>
        <View role="alert" style={styles.words}>
          <CentredText preset="title-4" weight="bold">
            {MESSAGE}
          </CentredText>
          {mayBeGone && (
            <CentredText color="secondary">
              The list may have been deleted, or its link is not complete.
            </CentredText>
          )}
        </View>
        <View style={styles.ways}>
          {onRetry && (
            <Button {...PILL} onPress={onRetry}>
              Try again
            </Button>
          )}
          {mayBeGone && (
            <Button {...PILL} variant={onRetry ? 'ghost' : 'accent'} onPress={onLeave}>
              See your lists
            </Button>
          )}
        </View>
      </EmptyListNotice>
    </ScrollView>
  );
}

/**
 * Spread before the other props, so a button can still set its own variant.
 */
const PILL = { buttonStyle: 'capsule', typographyProps: { weight: 'bold' } } as const;

const styles = StyleSheet.create({
  // Else it would grow with its content, past the screen's end.
  frame: { flexBasis: 0 },
  content: { flexGrow: 1 },
  words: { maxWidth: 320, gap: presets[2] },
  ways: { minWidth: 200, gap: presets[2] },
});
