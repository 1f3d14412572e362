import { presets, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Above and below a row: half of what parts two of them. */
export const ROW_PADDING = 10;

type Props = {
  icon: ReactNode;
  children: ReactNode;
  /** At the right end. */
  accessory?: ReactNode;
  /** A press anywhere on the row: its underlined words alone would be too small for a finger. */
  onPress?(): void;
};

/** An icon and words beside it. */
export function GuestInfoFrame({ icon, children, accessory, onPress }: Props) {
  const content = (
    <>
      {icon}
      <View style={styles.words}>{children}</View>
      {accessory}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable pressedOpacity={0.85} onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3], paddingVertical: ROW_PADDING },
  words: { flex: 1 },
});
