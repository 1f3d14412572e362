/*
 * Shows the options as checkbox rows and keeps the chosen values as a list in the draft. A press
 * on a row builds the next list from the current one and hands it to setDraft.
 */
import { View } from 'react-native';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { getChoices } from '@/domain/listing-settings/controls/getChoices';
import { readList } from '@/domain/listing-settings/controls/readList';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import { SettingChoiceRow } from './SettingChoiceRow';

/** Any number of choices, a row each; none is a valid answer. */
export function MultiRadioSelector({ control, selector, options }: ControlProps) {
  const { value, setDraft } = usePropertyDraft({ control, selector });
  const chosen = readList(value);

  // From Lawn, pressing Deck gives Lawn and Deck, pressing Lawn then leaves Deck, and pressing
  // Deck leaves an empty list, which is stored like any other. New values go to the end, so the
  // list is in order of pressing, not of the options.
  const toggle = (option: string) =>
    setDraft(chosen.includes(option) ? chosen.filter((each) => each !== option) : [...chosen, option]);

  return (
    <View>
      <ControlHeading control={control} />
      <View role="group" aria-label={control.label ?? undefined}>
        {getChoices(options).map(({ value: option, label, icon }) => (
          <SettingChoiceRow
            key={option}
            role="checkbox"
            icon={icon}
            label={label}
            isChosen={chosen.includes(option)}
            onPress={() => toggle(option)}
          />
        ))}
      </View>
    </View>
  );
}
