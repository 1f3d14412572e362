import { Icon, presets, Row, Text } from 'korvane';
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { systemAlert } from '@/platform/systemAlert';
import { LagunexDebugContext } from './LagunexDebugContext';

export function StorageRow({ storageKey, noMargin }: { storageKey: string; noMargin?: boolean }) {
  const { removeStorageKey } = use(LagunexDebugContext);

  const askToDelete = () =>
    systemAlert.show('', `Delete ${storageKey}?`, [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Yes', style: 'destructive', onPress: () => removeStorageKey(storageKey) },
    ]);

  return (
    <Row spacing={3} padding={{ horizontal: 3 }} style={[styles.row, !noMargin && styles.margin]}>
      <Text preset="subheadline" weight="bold" numberOfLines={1} style={styles.key}>
        {storageKey}
      </Text>
      <Icon
        name="trash"
        width={22}
        color="red"
        accessibilityLabel={`Delete ${storageKey}`}
        onPress={askToDelete}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44 },
  margin: { marginBottom: presets[1] },
  key: { flex: 1 },
});
