import { colors, presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';

type Props = {
  title: string;
  /** A text, or one with its own emphasis. */
  description: ReactNode;
  /** A check mark, unless given. */
  graphic?: ReactNode;
};

/** A row that explains one thing. */
export function InfoText({ title, description, graphic }: Props) {
  return (
    <View style={styles.row}>
      {graphic ?? <LagunexSvg icon="Check" width={24} height={24} color={colors['accent-500']} />}
      <View style={styles.words}>
        <Text preset="subheadline" weight="bold">
          {title}
        </Text>
        <Text preset="subheadline" color="secondary">
          {description}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3] },
  words: { flex: 1, gap: presets[1] },
});
