import { presets, Typography } from 'korvane';
import { Children, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { LockTooltip } from '@/components';

type Props = {
  title: string;
  /** "radiogroup" where one option is chosen. */
  role?: ViewProps['role'];
  /** Over the options, which it explains. */
  hint?: string;
  /**
   * The width of the longest option's words, in points at the usual size of type. By default that of "Indefinitely".
   */
  longestWord?: number;
  children: ReactNode;
};

/** The room on both sides of an option's words. */
const PADDING = 2 * (presets[2] + 1);

/** A question of the form, with its options in a row, or in several where the type is large. */
export function FormQuestion({ title, role, hint, longestWord = 80, children }: Props) {
  const { fontScale } = useWindowDimensions();
  const option = [styles.option, { minWidth: PADDING + longestWord * fontScale }];

  return (
    <View style={styles.question}>
      <Typography weight="semibold">{title}</Typography>
      <LockTooltip visible={!!hint} message={hint}>
        <View role={role} aria-label={title} style={styles.options}>
          {Children.map(children, (child) => (
            <View style={option}>{child}</View>
          ))}
        </View>
      </LockTooltip>
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 12 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
  option: { flex: 1 },
});
