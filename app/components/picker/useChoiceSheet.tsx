import { useState } from 'react';
import { ChoiceSheet, type ChoiceSheetProps } from './ChoiceSheet';

export type Choice<Value> = { title: string; value: Value };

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

  const closeAnd = (answer?: () => void) => () => {
    setIsOpen(false);
    answer?.();
  };

  function openChoices<Value>(
    choices: readonly Choice<Value>[],
    { selected, onSelect, onCancel }: Options<Value>,
  ) {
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

  return { openChoices, choiceSheet: content && <ChoiceSheet {...content} isOpen={isOpen} /> };
}
