import { presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components';

type Props = { title: string; children?: ReactNode; isFirst?: boolean };

/** A heading with a text, under a line that parts it from the item above. */
export const PanelItem = ({ title, children, isFirst = false }: Props) => (
  <>
    {!isFirst && <Divider />}
    <View style={styles.item}>
      <Text role="heading" preset="headline">
        {title}
      </Text>
      <Text color="secondary">{children}</Text>
    </View>
  </>
);

const styles = StyleSheet.create({ item: { gap: presets[1] } });
