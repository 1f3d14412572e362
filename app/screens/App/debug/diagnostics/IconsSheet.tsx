import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexIcons, LagunexSvg } from '@/components';
import { LongPressSheet } from './LongPressSheet';

const SIZE = 100;

export function IconsSheet({ children }: { children: ReactNode }) {
  return (
    <LongPressSheet label="Icons" height="95%" content={<IconList />}>
      {children}
    </LongPressSheet>
  );
}

function IconList() {
  return (
    <BottomSheetFlatList
      data={Object.keys(LagunexIcons).sort((a, b) => a.localeCompare(b))}
      keyExtractor={(name) => name}
      renderItem={({ item }) => <IconEntry name={item} />}
      contentContainerStyle={styles.list}
    />
  );
}

function IconEntry({ name }: { name: string }) {
  return (
    <View style={styles.entry}>
      <Text preset="headline" weight="regular">
        Icon:{' '}
        <Text preset="headline" weight="bold">
          {name}
        </Text>
      </Text>
      <View style={styles.sample}>
        <LagunexSvg icon={name} width={SIZE} height={SIZE} />
        <Text selectable preset="caption" color="secondary" style={styles.markup}>
          {`<LagunexSvg icon="${name}" width={${SIZE}} height={${SIZE}} />`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: presets[4] },
  entry: { gap: presets[2], paddingVertical: presets[3] },
  sample: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  markup: { flex: 1 },
});
