import { IconButton } from 'korvane';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = { onPress(): void; style?: StyleProp<ViewStyle> };

/** The cross that closes a sheet. The disc under it keeps it visible on a picture. */
export const SheetCross = ({ onPress, style }: Props) => (
  <IconButton icon="x" size="xs" accessibilityLabel="Close" onPress={() => onPress()} style={style} />
);
