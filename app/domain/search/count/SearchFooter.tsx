import { Button, presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BottomWave, horizontalSpacing, moderateScale } from '@/components';

/** How much of the body's end the footer covers. */
export const SEARCH_FOOTER_HEIGHT = moderateScale(110);

type Props = {
  clearLabel?: string;
  onClear(): void;
  /** The main button, usually a `CountButton`. */
  children: ReactNode;
};

/** What ends the editing of a search. For the `footer` of a `ScreenLayout`, over whose body it lies. */
export function SearchFooter({ clearLabel = 'Clear', onClear, children }: Props) {
  return (
    <BottomWave skipBottomInset style={styles.row}>
      <Button variant="ghost" underline onPress={onClear} style={styles.clear}>
        {clearLabel}
      </Button>
      {children}
    </BottomWave>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'space-between',
    gap: presets[2],
    paddingTop: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  // Its words, not its edge, stand in line with what lies above.
  clear: { flexShrink: 1, marginLeft: -presets[3] },
});
