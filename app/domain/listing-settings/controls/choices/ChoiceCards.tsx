import { presets, RadioSelector } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { Choice } from '@/domain/listing-settings/controls/getChoices';

type Props = {
  /** The question that the choices answer. */
  label?: string | null;
  choices: readonly Choice[];
  chosen: unknown;
  onChoose(value: string): void;
  /** The value that carries the badge. */
  recommended: string;
  recommendedText?: string;
};

/** One of several choices that want a word of explanation, in the second generation. */
export const ChoiceCards = ({ label, choices, chosen, onChoose, recommended, recommendedText }: Props) => (
  <View role="radiogroup" aria-label={label ?? undefined} style={styles.cards}>
    {choices.map((choice) => (
      <RadioSelector
        key={choice.value}
        label={choice.label}
        description={choice.description}
        selected={choice.value === chosen}
        recommended={choice.value === recommended}
        recommendedText={recommendedText}
        onPress={() => onChoose(choice.value)}
        style={styles.card}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: presets[2] },
  card: { padding: presets[3] },
});
