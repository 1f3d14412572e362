import { StyleSheet, View } from 'react-native';
import { useAppStore } from '@/core/stores/appStore';

/**
 * Keeps the place of the actions in a `HostTitleRow` until their listing is known. Like them, it is only there under
 * `proTab`.
 */
export function useActionsRoom() {
  const isKept = useAppStore(({ proTab, appView }) => proTab && appView === 'host');
  return isKept && <View style={styles.room} />;
}

const styles = StyleSheet.create({ room: { width: 112 } });
