import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SliderWithInput } from '@/components';
import { joinLastWords } from '@/components/utils/text/joinLastWords';
import { useGuestThreshold, useListingSecurityDepositStore } from './useListingSecurityDepositStore';

/** From how many guests on the deposit is asked for. `min` is the server's, `max` what the listing holds. */
export function GuestThreshold({ min, max }: { min: number; max: number }) {
  const guests = useGuestThreshold(min, max);
  const setMinimumGuests = useListingSecurityDepositStore((state) => state.setMinimumGuests);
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
        onValuesChange={([value = min]) => setMinimumGuests(value)}
        onInputChange={setMinimumGuests}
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
