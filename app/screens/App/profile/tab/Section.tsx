import { presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { horizontalSpacing } from '@/components';
import { SectionData, type SectionDataProps } from './SectionData';
import { SectionSeparator } from './separators';

type Props = Partial<SectionDataProps> & {
  title: string;
  style?: StyleProp<ViewStyle>;
  hideSeparator?: boolean;
  /** Rows of their own kind, after those of the list. */
  children?: ReactNode;
};

export function Section({ title, rows = [], setLoading, style, hideSeparator = false, children }: Props) {
  return (
    <View style={style}>
      {!hideSeparator && <SectionSeparator />}
      <Text role="heading" preset="title-4" weight="bold" style={styles.title}>
        {title}
      </Text>
      <SectionData rows={rows} setLoading={setLoading} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: horizontalSpacing.midLarge, marginTop: presets[4], marginBottom: presets[1] },
});
