/*
 * Fills the place of a host's booking list when it is empty, with a picture and a line that
 * depends on the chosen tab. Any status other than "Past" gets the upcoming wording.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import type { HostBookingsInputStatus } from '@/core/graphql/generated';

/** Shown when there are no bookings in a host's list. */
export const EmptyListCard = ({ status }: { status: HostBookingsInputStatus }) => (
  <View style={styles.card}>
    <LagunexSvg icon="PickDate" width={PICTURE} height={PICTURE} />
    <Text weight="semibold" color="secondary" style={styles.words}>
      {status === 'Past' ? 'No past reservations!' : 'No upcoming reservations!'}
    </Text>
  </View>
);

/**
 * May stand below the component, because it is read when the card is drawn and not when the module
 * loads.
 */
const PICTURE = moderateScale(84);

const styles = StyleSheet.create({
  card: {
    minHeight: moderateScale(180),
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    padding: presets[4],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  words: { textAlign: 'center' },
});
