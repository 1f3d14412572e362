/*
 * Renders a question as a radio group with one row per option. It keeps no state: the caller
 * passes the chosen value and gets the pressed one through onChoose.
 */
import { View } from 'react-native';
import { CheckListItem } from '@/components/controls/CheckListItem';

type Props<Value> = {
  /** The question, read out by screen readers. */
  label: string;
  /**
   * Labels must differ, as they are the React keys.
   */
  options: readonly { label: string; value: Value }[];
  chosen: Value;
  onChoose(value: Value): void;
};

export const ChoiceList = <Value,>({ label: question, options, chosen, onChoose }: Props<Value>) => (
  <View role="radiogroup" aria-label={question}>
    {options.map(({ label, value }, index) => (
      <CheckListItem
        key={label}
        title={label}
        selected={value === chosen}
        onPress={() => onChoose(value)}
        style={index === options.length - 1 && { borderBottomWidth: 0 }}
      />
    ))}
  </View>
);
