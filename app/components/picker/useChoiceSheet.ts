/*
 * Turns a list of choices into an action sheet and answers with the chosen value, or with a
 * cancellation, once the sheet reports an index.
 */
import { useActionSheet } from '@expo/react-native-action-sheet';
import { presets, radius } from 'korvane';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { palette } from '@/components/theme/palette';
import { fontWeights } from '@/components/theme/typography';

export type Choice<Value> = { title: string; value: Value };

type Outcomes<Value> = { onSelect(value: Value): void; onCancel?(): void };

/** Opens a sheet of choices, of which the last one cancels. */
export function useChoiceSheet() {
  const { showActionSheetWithOptions } = useActionSheet();
  const { bottom } = useSafeAreaInsets();

  return <Value>(choices: readonly Choice<Value>[], { onSelect, onCancel }: Outcomes<Value>) => {
    // Of three choices this is 2, so the last title serves as the cancel button and its value is
    // never handed over.
    const cancelButtonIndex = choices.length - 1;
    showActionSheetWithOptions(
      {
        options: choices.map(({ title }) => title),
        cancelButtonIndex,
        tintColor: palette.textDark,
        cancelButtonTintColor: palette.textDark,
        textStyle: styles.choice,
        containerStyle: { ...styles.sheet, paddingBottom: Math.max(bottom, presets[3]) },
      },
      (index = -1) => {
        // A missing index becomes -1, which finds no choice. The cancel index is compared first,
        // since it does find one and would otherwise be selected.
        const choice = choices[index];
        if (index === cancelButtonIndex) onCancel?.();
        else if (choice) onSelect(choice.value);
      },
    );
  };
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: radius.lg, borderTopRightRadius: radius.lg, paddingTop: presets[2] },
  choice: { fontFamily: fontWeights.medium },
});
