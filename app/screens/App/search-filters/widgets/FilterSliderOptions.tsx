/*
 * Turns a list of choices into a slider that stops at each index. Outside this widget a choice is
 * known by its key, so `findStop` turns the held key into an index, and `keyAt` turns the index of
 * a moved thumb back into a key. The hint below follows the held choice, and so changes during a
 * slide.
 */
import { presets, Slider, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';
import type { SearchFilter, SearchFilterChoice } from '@/domain/search/filters/SearchFilter';
import { FilterDescription } from '@/domain/search/widgets/FilterDescription';
import { useHeldValue } from '@/domain/search/widgets/useHeldValue';
import { FilterSliderMarker } from './FilterSliderMarker';
import { sliderParts } from './sliderParts';

const MARKER_WIDTH = moderateScale(130);

type Props = {
  filter: SearchFilter;
  /** The key of a choice. */
  value: string;
  onValueUpdated: (key: string) => void;
};

/** The choices are the stops of a slider. */
export function FilterSliderOptions({ filter, value, onValueUpdated }: Props) {
  const { choices } = filter;
  const held = useHeldValue(value, onValueUpdated);
  // Without choices this is 0, and the lookups by index below then give no hint and empty texts.
  const position = findStop(choices, held.value);
  const hint = choices[position]?.description;
  const labelAt = (index: number) => choices[index]?.label ?? '';
  // An index outside the list gives an empty key, which the end of a slide does not report.
  const keyAt = (index: number) => choices[index]?.key ?? '';

  return (
    <View style={styles.container}>
      <FilterDescription filter={filter} />
      <Slider<number>
        maximumValue={Math.max(0, choices.length - 1)}
        step={1}
        value={position}
        onValueChange={(index) => held.hold(keyAt(index))}
        onSlidingComplete={(index) => {
          const key = keyAt(index);
          // A choice without a key cannot be made: the thumb goes back.
          if (key) held.report(key);
          else held.release();
        }}
        accessibilityLabel={filter.label}
        describeValue={labelAt}
        thumb={{
          width: MARKER_WIDTH,
          render: (index) => <FilterSliderMarker text={labelAt(index)} width={MARKER_WIDTH} />,
        }}
        partStyles={sliderParts}
        testID={`filter-${filter.filter_key}`}
      />
      {!!hint && (
        <Text preset="subheadline" color="secondary">
          {hint}
        </Text>
      )}
    </View>
  );
}

/** The search's map sets distances that are no choice: those stand at the first choice that reaches as far. */
function findStop(choices: readonly SearchFilterChoice[], value: string) {
  // An exact key comes first, so keys that are words work as well as numbers.
  const exact = choices.findIndex(({ key }) => key === value);
  // `Number('')` is 0 and not `NaN`, so an empty value needs its own check or it would be compared
  // as a distance. Empty and non-numeric values without a match stand at the first stop.
  if (exact >= 0 || !value || Number.isNaN(Number(value))) return Math.max(0, exact);
  // With the keys 5, 10 and 25, a value of 12 stands at 25, index 2. This takes the first match in
  // list order, so the keys must ascend for it to be the nearest. A key that is no number never
  // matches.
  const reaching = choices.findIndex(({ key }) => Number(key) >= Number(value));
  // A value beyond every choice, such as 40 in that list, stands at the last one.
  return reaching >= 0 ? reaching : Math.max(0, choices.length - 1);
}

const styles = StyleSheet.create({ container: { gap: presets[2] } });
