/*
 * Shows a short text with a link beside it, either as a quiet hint or as a red alert. `isAlert`
 * decides the colour, the role and whether the text is announced, so the three can't drift apart.
 */
import { MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/components/useAnnouncement';

type Props = { text: string; linkText: string; isAlert?: boolean; onPress(): void };

/** Under a button that can't be pressed: why not, and what to do. */
export function FooterHint({ text, linkText, isAlert, onPress }: Props) {
  // A quiet hint passes undefined, as the hook must be called on every render, alert or not.
  useAnnouncement(isAlert ? text : undefined);

  return (
    <View role={isAlert ? 'alert' : undefined} style={styles.row}>
      <Text preset="subheadline" color={isAlert ? 'red' : 'secondary'} style={styles.text}>
        {text}
      </Text>
      <Touchable onPress={onPress} style={styles.link}>
        <Text preset="subheadline" weight="bold" color="blue">
          {linkText}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: presets[3] },
  text: { flexShrink: 1 },
  link: { minHeight: MIN_TARGET, justifyContent: 'center' },
});
