import { presets } from 'korvane';
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: presets[2], paddingTop: presets[2] },
  action: { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: presets[3] },
});
