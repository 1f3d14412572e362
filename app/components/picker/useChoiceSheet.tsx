/*
 * Keeps the state of a choice sheet and draws it as a modal with radio rows over a cancel row.
 * Opening takes a snapshot of the choices and callbacks, wraps each answer so that it closes the
 * sheet first, and then makes the modal visible. The caller has to render the returned element, or
 * opening shows nothing. Closing only turns visibility off, so the content stays until the next
 * opening replaces it.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { ModalView } from '@/components/modal/ModalView';
import { horizontalSpacing } from '@/components/theme/spacing';

export type Choice<Value> = { title: string; value: Value };

/**
 * `selected` is matched with `===`, so an object must be the very one in the choices to get the
 * check mark.
 */
type Options<Value> = {
  /** The value that holds now. */
  selected: Value;
  onSelect(value: Value): void;
  onCancel?(): void;
};

/** Opens a sheet of choices, of which the last one cancels. The caller draws `choiceSheet`. */
export function useChoiceSheet() {
  const [isOpen, setIsOpen] = useState(false);
  // Outlasts the choice, for the sheet to slide out with.
  const [content, setContent] = useState<Omit<ChoiceSheetProps, 'isOpen'>>();

  // Closing comes before the answer: if the answer opens another set of choices at once, its
  // `setIsOpen(true)` comes last and the sheet stays open.
  const closeAnd = (answer?: () => void) => () => {
    setIsOpen(false);
    answer?.();
  };

  function openChoices<Value>(
    choices: readonly Choice<Value>[],
    { selected, onSelect, onCancel }: Options<Value>,
  ) {
    // Given A, B and a cancel choice, A and B become rows and the third only lends its title.
    setContent({
      choices: choices.slice(0, -1).map(({ title, value }) => ({
        title,
        isCurrent: value === selected,
        choose: closeAnd(() => onSelect(value)),
      })),
      cancelTitle: choices.at(-1)?.title ?? '',
      onCancel: closeAnd(onCancel),
    });
    setIsOpen(true);
  }

  // Undefined before the first opening, so nothing is mounted until then.
  return { openChoices, choiceSheet: content && <ChoiceSheet {...content} isOpen={isOpen} /> };
}

type ChoiceSheetProps = {
  isOpen: boolean;
  /**
   * Titles serve as React keys, so they must differ within one sheet.
   */
  choices: readonly { title: string; isCurrent: boolean; choose(): void }[];
  cancelTitle: string;
  onCancel(): void;
};

/** A few choices at the foot of the screen. The current one bears a check mark. */
function ChoiceSheet({ isOpen, choices, cancelTitle, onCancel }: ChoiceSheetProps) {
  const { bottom } = useSafeAreaInsets();

  return (
    <ModalView isVisible={isOpen} animation="slideUp" onBackdropPress={onCancel} style={styles.frame}>
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        <ScrollView role="radiogroup" bounces={false} style={styles.choices}>
          {choices.map(({ title, isCurrent, choose }) => (
            <Touchable key={title} role="radio" aria-checked={isCurrent} onPress={choose} style={styles.row}>
              <Text weight={isCurrent ? 'bold' : 'medium'} style={styles.title}>
                {title}
              </Text>
              {isCurrent && <LagunexSvg icon="Check" width={24} height={24} color={colors['accent-500']} />}
            </Touchable>
          ))}
        </ScrollView>
        <Touchable onPress={onCancel} style={[styles.row, styles.cancel]}>
          <Text weight="bold" color="secondary">
            {cancelTitle}
          </Text>
        </Touchable>
      </View>
    </ModalView>
  );
}

/**
 * The list may shrink and scroll, while the cancel row, outside it, stays in view within the 90%
 * limit.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'stretch', justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '90%',
    paddingTop: presets[2],
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
    backgroundColor: colors.white,
  },
  choices: { flexGrow: 0, flexShrink: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    minHeight: MIN_TARGET + presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  title: { flex: 1 },
  cancel: {
    justifyContent: 'center',
    marginTop: presets[2],
    paddingVertical: presets[2],
    borderTopWidth: 1,
    borderColor: colors['border-secondary'],
  },
});
