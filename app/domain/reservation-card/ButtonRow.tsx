import { Children, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** Type so large that two labels no longer fit side by side. */
const LARGE_TYPE = 1.3;

/** Up to two buttons, side by side and equally wide. */
export function ButtonRow({ children }: { children: ReactNode }) {
  const isStacked = useWindowDimensions().fontScale > LARGE_TYPE;

  return (
    <View style={styles.row}>
      {Children.map(
        children,
        (button) => button && <View style={[styles.cell, isStacked && styles.line]}>{button}</View>,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  cell: { flexGrow: 1, flexBasis: '40%' },
  line: { flexBasis: '100%' },
});
