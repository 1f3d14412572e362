import { presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { SheetCross } from './SheetCross';

/** The way out of a sheet, over its picture. */
export const CloseCorner = ({ onPress }: { onPress(): void }) => (
  <SheetCross onPress={onPress} style={styles.corner} />
);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: presets[3], right: presets[3] } });
