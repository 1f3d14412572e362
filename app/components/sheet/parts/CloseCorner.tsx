import { presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { SheetCross } from './SheetCross';

/** The cross that closes a sheet, in the corner of the picture at its top. */
export const CloseCorner = ({ onPress }: { onPress(): void }) => (
  <SheetCross onPress={onPress} style={styles.corner} />
);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: presets[3], right: presets[3] } });
