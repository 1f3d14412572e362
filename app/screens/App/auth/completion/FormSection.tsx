/*
 * Sets out one titled block of the form: the title and the optional hint sit close together, and
 * the caller's fields follow at a wider gap.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { StepTitle } from '@/screens/App/auth/frame/StepTitle';

type Props = Pick<ViewProps, 'children' | 'onLayout'> & { title: string; hint?: string };

/**
 * `onLayout` goes to the outer View, so a caller measures the title, hint and fields together. An
 * empty hint renders nothing.
 */
export function FormSection({ title, hint, onLayout, children }: Props) {
  return (
    <View onLayout={onLayout} style={styles.section}>
      <View style={styles.words}>
        <StepTitle>{title}</StepTitle>
        {!!hint && (
          <Text preset="subheadline" color="secondary">
            {hint}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: presets[2] + presets[1], marginBottom: presets[1] },
  words: { gap: presets[1] },
});
