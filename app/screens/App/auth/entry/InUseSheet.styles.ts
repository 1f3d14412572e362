/*
 * Preset margins for a frame, its growing words and the action below.
 */
import { presets } from 'korvane';
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  frame: { marginTop: presets[2] },
  words: { flexGrow: 1, gap: presets[2] },
  action: { marginTop: presets[3], marginBottom: presets[4] },
});
