import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = { step: 1 | 2; title: string; text?: string };

export const StepHeading = ({ step, title, text }: Props) => (
  <View style={styles.heading}>
    <Text preset="subheadline-small" weight="bold" color="text-accent">
      {`STEP ${step}/2`}
    </Text>
    <Text role="heading" preset="title-3">
      {title}
    </Text>
    {!!text && <Text color="secondary">{text}</Text>}
  </View>
);

const styles = StyleSheet.create({
  heading: { gap: presets[2], paddingBottom: presets[3] },
});
