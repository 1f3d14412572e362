import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps, horizontalSpacing } from '@/components';

type Props = Pick<ButtonProps, 'disabled' | 'loading' | 'onPress'> & { text: string };

/** The way on from a step in which something is written: it lies over no field, also above the keyboard. */
export const StepButton = (props: Props) => (
  <View style={styles.footer}>
    <Button preset="fullWidthPrimary" {...props} />
  </View>
);

const styles = StyleSheet.create({
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
