/*
 * Shows the options as large cards, one selected at a time, and stores the value of the pressed
 * card as the draft.
 */
import { StyleSheet, View } from 'react-native';
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { getOptions } from '@/domain/listing-settings/controls/getOptions';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import { PoolCard } from './PoolCard';

/** One of several choices, a large card each. */
export function CardSelector({ control, selector, options }: ControlProps) {
  const { draft, setDraft } = usePropertyDraft({ control, selector });
  // The first non-empty one wins: draft, saved value, default. With a draft of '' and no saved
  // value, the card of the default is shown as selected.
  const chosen = draft || control.value || control.defaultValue;

  return (
    <View role="radiogroup" aria-label={control.label ?? undefined} style={styles.cards}>
      {getOptions(options, 'CardSelectorOptions').map((item) => (
        <PoolCard
          key={item.value}
          item={item}
          isSelected={item.value === chosen}
          onPress={({ value }) => setDraft(value)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12 } });
