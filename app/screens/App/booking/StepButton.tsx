import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps, horizontalSpacing } from '@/components';
import { StepTapGuard } from '@/domain/bookings/StepTapGuard';

type Props = Pick<ButtonProps, 'disabled' | 'loading' | 'onPress'> & {
  text: string;
  /** Why the button does not work yet. */
  hint?: string;
};

/** The button at the foot of a step with text fields. It never covers one, not even above the keyboard. */
export const StepButton = ({ hint, ...button }: Props) => (
  <View style={styles.footer}>
    {!!hint && (
      <Text preset="subheadline" color="secondary" style={styles.hint}>
        {hint}
      </Text>
    )}
    <StepTapGuard>
      <Button preset="fullWidthPrimary" {...button} />
    </StepTapGuard>
  </View>
);

const styles = StyleSheet.create({
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  hint: { marginBottom: presets[2], textAlign: 'center' },
});
