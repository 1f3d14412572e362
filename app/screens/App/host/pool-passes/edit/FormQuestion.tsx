import { presets, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LockTooltip } from '@/components';

type Props = {
  title: string;
  /** "radiogroup" where one option is chosen. */
  role?: ViewProps['role'];
  /** Over the options, which it explains. */
  hint?: string;
  children: ReactNode;
};

/** A question of the form, with its options in a row. */
export const FormQuestion = ({ title, role, hint, children }: Props) => (
  <View style={styles.question}>
    <Typography weight="semibold">{title}</Typography>
    <LockTooltip visible={!!hint} message={hint}>
      <View role={role} aria-label={title} style={styles.options}>
        {children}
      </View>
    </LockTooltip>
  </View>
);

const styles = StyleSheet.create({
  question: { gap: 12 },
  options: { flexDirection: 'row', gap: presets[2] },
});
