import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { BookingNotice } from '@/domain/price-breakdown/BookingNotice';

/** Above the price of a booking with which the chosen pass can't begin. */
export const TrialLeftOut = ({ reason }: { reason: string }) => (
  <View aria-live="polite" style={styles.notice}>
    <BookingNotice icon="PassesColored" color={colors['icon-secondary']}>
      {`Your pass trial isn't part of this price, as ${reason}.`}
    </BookingNotice>
  </View>
);

const styles = StyleSheet.create({
  notice: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[4] },
});
