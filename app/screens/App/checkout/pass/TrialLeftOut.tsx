import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { BookingNotice } from '@/domain/price-breakdown/BookingNotice';

type Props = {
  reason: string;
  /** Where the guest has left it out themselves. */
  onPutBack?(): void;
};

/** Above the price of a booking with which the chosen pass doesn't begin. */
export const TrialLeftOut = ({ reason, onPutBack }: Props) => (
  <View aria-live="polite" style={styles.notice}>
    <BookingNotice icon="PassesColored" color={colors['icon-secondary']}>
      {`Your pass trial isn't part of this price, as ${reason}.`}
    </BookingNotice>
    {onPutBack && (
      <Touchable onPress={onPutBack} style={styles.way}>
        <Text preset="subheadline" weight="bold" color="blue">
          Put it back
        </Text>
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  notice: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[4] },
  // In line with the notice's words.
  way: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44, marginLeft: 20 + presets[2] },
});
