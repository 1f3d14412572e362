import { IconButton, presets } from 'korvane';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = { onPress(): void; style?: StyleProp<ViewStyle> };

/** The cross that closes a sheet. The disc under it keeps it visible on a picture. */
export const SheetCross = ({ onPress, style }: Props) => (
  <IconButton icon="x" size="xs" accessibilityLabel="Close" onPress={() => onPress()} style={style} />
);

/** The same in the corner of a picture that fills the top of the sheet. */
export const CloseCorner = ({ onPress }: { onPress(): void }) => (
  <SheetCross onPress={onPress} style={styles.corner} />
);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: presets[3], right: presets[3] } });
