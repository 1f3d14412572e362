import { StyleSheet, View } from 'react-native';
import { useAppStore } from '@/core/stores/appStore';

/**
 * Stands in a `HostTitleRow` until it is known for which listing its actions are. Like them, it is there under
 * `proTab` only.
 */
export function useActionsRoom() {
  const isKept = useAppStore(({ proTab, appView }) => proTab && appView === 'host');
  return isKept && <View style={styles.room} />;
}

const styles = StyleSheet.create({ room: { width: 112 } });
