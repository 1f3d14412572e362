/*
 * Lays out a form field from top to bottom: space, bold label, optional description, the control
 * given as children, space again and, on request, a thin line. The sheet rows and the text row
 * build on it, so a change of its spacing moves them too.
 */
import { colors, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacer } from '@/components/primitives/Spacer';
import { verticalSpacing } from '@/components/theme/spacing';

export type FormRowProps = {
  label: string;
  description?: string;
  /**
   * The line comes after the lower space, at the row's bottom edge.
   */
  showDivider?: boolean;
};

/** A labelled field of a form, with the room above and below it. */
export const FormRow = ({
  label,
  description,
  showDivider = false,
  children,
}: FormRowProps & { children: ReactNode }) => (
  <View>
    <Spacer height={verticalSpacing.midLarge} />
    <Text weight="bold">{label}</Text>
    {!!description && (
      <Text preset="subheadline" color="tertiary">
        {description}
      </Text>
    )}
    <Spacer height={verticalSpacing.small} />
    {children}
    <Spacer height={verticalSpacing.midLarge} />
    {showDivider && <View style={styles.divider} />}
  </View>
);

const styles = StyleSheet.create({ divider: { height: 1, backgroundColor: colors['gray-2'] } });
