/*
 * Draws a heading and a row of equal segments, of which the one that equals `value` is
 * highlighted. It keeps no state: a press reports the option's value, and the highlight moves only
 * once the caller passes that value back.
 */
import { colors, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';

type Props = {
  control: Partial<Pick<ListingTypeProperty, 'label' | 'sublabel'>>;
  /** The values are also the labels. */
  options: readonly { value: string }[];
  /**
   * Null, undefined or a value that isn't among the options leaves every segment unchosen.
   */
  value?: string | null;
  /** Also called for the option that is chosen already. */
  handleOnChange(value: string): void;
};

/** One of a few short values, in one pill. The caller keeps the value. */
export const StaticMultiToggle = ({ control, options, value, handleOnChange }: Props) => (
  <View>
    <ControlHeading control={control} />
    <View role="radiogroup" aria-label={control.label ?? undefined} style={styles.track}>
      {options.map((option) => {
        // Compared strictly as text, so a number or boolean has to be turned into a string by the
        // caller.
        const isChosen = option.value === value;
        return (
          <Touchable
            key={option.value}
            role="radio"
            aria-checked={isChosen}
            onPress={() => handleOnChange(option.value)}
            style={[styles.option, isChosen && styles.chosen]}
          >
            <Text
              preset="subheadline"
              weight={isChosen ? 'bold' : 'semibold'}
              numberOfLines={1}
              maxFontSizeMultiplier={1.3}
              style={styles.label}
            >
              {option.value}
            </Text>
          </Touchable>
        );
      })}
    </View>
  </View>
);

/**
 * The segments have a fixed height of 44, which is why their text is held to one line and its
 * scaling is capped at 1.3.
 */
const styles = StyleSheet.create({
  track: { flexDirection: 'row', padding: 3, borderRadius: radius.full, backgroundColor: '#F0F3F9' },
  option: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: radius.full,
  },
  chosen: { backgroundColor: colors.white },
  label: { fontSize: 16 },
});
