import { presets, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

type Props = {
  title: string;
  /** "radiogroup" where one option is chosen. */
  role?: ViewProps['role'];
  children: ReactNode;
};

/** A question of the form, with its options in a row. */
export const FormQuestion = ({ title, role, children }: Props) => (
  <View style={styles.question}>
    <Typography weight="semibold">{title}</Typography>
    <View role={role} aria-label={title} style={styles.options}>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  question: { gap: 12 },
  options: { flexDirection: 'row', gap: presets[2] },
});
