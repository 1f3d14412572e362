import { presets, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { switchChoice } from '@/domain/search/widgets/choiceRules';
import { IconCircle } from './IconCircle';
import { IconTile } from './IconTile';
import type { SingleChoiceProps } from './SingleChoiceProps';

type Props = SingleChoiceProps & { generation: SearchGeneration };

export function FilterRadioIcon({ generation, filter, value, onValueUpdated }: Props) {
  const isNewer = generation === 'v2';
  const Picture = isNewer ? IconTile : IconCircle;

  return (
    <View role="radiogroup" aria-label={filter.label} style={styles.grid}>
      {filter.choices.map((choice) => (
        <Touchable
          key={choice.key}
          role="radio"
          aria-checked={choice.key === value}
          // The newer one's frame answers a press.
          pressedOpacity={isNewer ? 1 : undefined}
          onPress={() => onValueUpdated(switchChoice(value, choice.key))}
          style={styles.cell}
        >
          <Picture choice={choice} isSelected={choice.key === value} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: presets[2] },
  // A little under a third, or rounding might wrap the third one.
  cell: { width: '33.33%' },
});
