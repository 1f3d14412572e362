/*
 * Fills an empty list's place with a picture, two lines of text and one button, whose label and
 * press handler both come from the caller.
 */
import { Button, presets } from 'korvane';
import { ScrollView, StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import Picture from '@/screens/App/invites/drawings/invites-empty.svg';

type Props = { action: string; onPress(): void };

/**
 * The picture is hidden from screen readers, which begin at the heading.
 */
export const NobodyYet = ({ action, onPress }: Props) => (
  <ScrollView contentContainerStyle={styles.notice}>
    <View aria-hidden>
      <Picture width={240} height={190} />
    </View>
    <View style={styles.words}>
      <CentredText role="heading" preset="title-3">
        Looks a bit empty here.
      </CentredText>
      <CentredText color="secondary">Invite your friends to the pool party!</CentredText>
    </View>
    <Button size="lg" buttonStyle="capsule" onPress={onPress} style={styles.button}>
      {action}
    </Button>
  </ScrollView>
);

/**
 * With flexGrow the content is at least as tall as the scroll view, so it can be centred, yet
 * still scrolls where it is taller.
 */
const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: presets[7],
  },
  words: { gap: presets[1] },
  button: { minWidth: 220 },
});
