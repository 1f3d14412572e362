/*
 * Draws the prompt's picture, words and two buttons. It keeps no state: the parent says whether
 * there are several listings and does the work of each press.
 */
import { Button, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';

/**
 * `hasSeveral` changes the heading alone; the question and the button labels stay the same.
 */
type Props = { hasSeveral: boolean; onFinish(): void; onCreateNew(): void };

export const PromptContent = ({ hasSeveral, onFinish, onCreateNew }: Props) => (
  <View style={styles.content}>
    <LagunexSvg icon="ListingEmptyState" width={moderateScale(150)} height={moderateScale(123)} />
    <View style={styles.words}>
      <Text role="heading" preset="title-3" weight="bold" style={styles.centred}>
        {hasSeveral
          ? 'It looks like you have unfinished listings'
          : 'It looks like you have an unfinished listing'}
      </Text>
      <Text color="secondary" style={styles.centred}>
        Would you like to finish your existing listing?
      </Text>
    </View>
    <View style={styles.buttons}>
      <Button fullWidth size="lg" onPress={onFinish}>
        Finish existing listing
      </Button>
      <Button fullWidth size="lg" variant="ghost" onPress={onCreateNew}>
        Create a new listing
      </Button>
    </View>
  </View>
);

/**
 * `content` centres its children, which would leave the column of buttons as narrow as its
 * contents. `stretch` gives it the full width for the `fullWidth` buttons to fill.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: presets[4], paddingBottom: presets[3] },
  words: { gap: presets[2] },
  centred: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: presets[1] },
});
