/*
 * Lets a host pick the guest count from which the deposit applies, by slider or by typing. The
 * count lives in the parent, and both ways of changing it end in onChange.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SliderWithInput } from '@/components';
import { joinLastWords } from '@/components/utils/text/joinLastWords';

type Props = {
  guests: number;
  /** The server's. */
  min: number;
  /** What the listing holds. */
  max: number;
  onChange(guests: number): void;
};

/** From how many guests on the deposit is asked for. */
export function GuestThreshold({ guests, min, max, onChange }: Props) {
  // With a minimum of 10 and a listing for 10 or 8 there is nothing to choose. The slider is then
  // locked and runs from 9 to 10, because a range with equal or reversed ends would have no
  // length, and a line below gives the reason.
  const canChoose = max > min;

  return (
    <View style={styles.part}>
      <Text role="heading" preset="headline" weight="bold">
        Set guest threshold
      </Text>
      <Text color="secondary">
        {joinLastWords('Minimum guest count to charge a flat rate security deposit')}
      </Text>
      <SliderWithInput
        values={[guests]}
        min={canChoose ? min : min - 1}
        max={Math.max(min, max)}
        enabledOne={canChoose}
        inputEditable={canChoose}
        inputDefaultValue={guests}
        label={guests === 1 ? 'Guest' : 'Guests'}
        inputRule={`Min ${min}`}
        onValuesChange={([value = min]) => onChange(value)}
        onInputChange={onChange}
      />
      {!canChoose && (
        <Text preset="subheadline" color="secondary">
          Max listing guest count is {max}. Update to change min guest count for security deposit.
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ part: { gap: presets[2] } });
