/*
 * Shows how many hours a pass has left, and beside it a mark if they can be booked now. The two
 * are decided apart: the count depends on whether the pass counts hours, the mark on isUsable, so
 * an inactive pass can show hours without the mark.
 */
import { colors, presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getMonthlyHours } from '@/domain/passes/prices/passFigures';
import { countsHours } from './countsHours';
import { membershipStatusMap } from './membershipStatusMap';
import { isUsable } from './passStates';

type Props = {
  /**
   * Takes over whatever fields getMonthlyHours needs, so a change there shows up here as a type
   * error at the callers.
   */
  guestPass: Pick<GuestPass, 'hoursLeft' | 'isActive' | 'state'> & Parameters<typeof getMonthlyHours>[0];
};

/** The hours of a pass, and whether they can be booked now: a cancelled one may be good until its month ends. */
export function PassHours({ guestPass }: Props) {
  const { hoursLeft, state } = guestPass;
  const monthly = getMonthlyHours(guestPass);
  const isCounted = countsHours(hoursLeft);
  // Null and undefined pass countsHours as counted, so the first check catches them along with 0.
  // The second needs isCounted, or the -1 of an uncounted pass would end here too.
  if (!hoursLeft || (isCounted && hoursLeft <= 0)) return <Text weight="bold">No hours left</Text>;

  return (
    <View style={styles.row}>
      {isCounted && (
        <Text weight="bold" style={membershipStatusMap[state]?.hourStyle}>
          {/* Hours that were rolled over can leave more than a month's. */}
          {hoursLeft > monthly
            ? `${pluralize('hour', hoursLeft, true)} left`
            : `${hoursLeft}/${monthly} hours left`}
        </Text>
      )}
      {isUsable(guestPass) && (
        <View style={styles.mark}>
          <LagunexSvg icon="CheckFilled" width={MARK} height={MARK} color={colors['text-success']} />
          <Text preset="subheadline" weight="bold" color="text-success">
            Ready to use
          </Text>
        </View>
      )}
    </View>
  );
}

const MARK = 18;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: presets[3],
  },
  mark: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
