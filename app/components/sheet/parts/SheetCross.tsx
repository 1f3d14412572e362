import { IconButton } from 'korvane';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = { onPress(): void; style?: StyleProp<ViewStyle> };

/** The way out of a sheet. Its ground lets it be seen on a picture, too. */
export const SheetCross = ({ onPress, style }: Props) => (
  <IconButton icon="x" size="xs" accessibilityLabel="Close" onPress={() => onPress()} style={style} />
);
