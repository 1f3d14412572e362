/*
 * Draws the heading of one step in a flow of two, with a line of text below the title if there is
 * one.
 */
import { evenLines, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

/**
 * The total is fixed in the label, so only 1 and 2 are allowed: 1 reads "STEP 1/2".
 */
type Props = { step: 1 | 2; title: string; text?: string };

export const StepHeading = ({ step, title, text }: Props) => (
  <View style={styles.heading}>
    <Text preset="subheadline" weight="bold" color="blue">
      {`STEP ${step}/2`}
    </Text>
    <Text role="heading" preset="title-2" textBreakStrategy="balanced" style={evenLines}>
      {title}
    </Text>
    {!!text && <Text color="secondary">{text}</Text>}
  </View>
);

const styles = StyleSheet.create({
  heading: { gap: presets[1], paddingBottom: presets[3] },
});
