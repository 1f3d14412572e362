/*
 * Shows the host whose plans a cancellation would upset, with the number of guests and the time
 * until the visit, and offers rescheduling once more. It reads the reservation and the callbacks
 * from the shared flow and keeps no state. Rescheduling and closing leave the flow, while
 * insisting leads on to the penalties.
 */
import { presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, UserAvatar } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { formatRelativeTime } from '@/components/utils/time/formatRelativeTime';
import { readSql } from '@/components/utils/time/readTime';
import { HostCancelLayout } from '@/domain/hosting/cancel-steps/HostCancelLayout';
import { countGuests } from '@/domain/reservations/countGuests';
import { type HostCancelProps, useHostCancelFlow } from './HostCancelFlow';

/** Whom a cancellation would let down. */
export function RescheduleInstead({ navigation }: HostCancelProps<'RescheduleInstead'>) {
  const { reservation, close, reschedule } = useHostCancelFlow();
  // The start comes as a string, so readSql parses it before formatRelativeTime puts it into
  // words.
  const { user, start_datetime_utc } = reservation;

  // With true as its third argument, pluralize writes the count before the word: 1 gives "1
  // guest", 4 gives "4 guests".
  return (
    <HostCancelLayout
      graphic={<UserAvatar size="l" profileImg={user.img_url} />}
      leftButtonType="close"
      onLeftPress={close}
      title={"Cancellations are deflating,\nyou'll be disrupting plans for"}
      content={
        <>
          <View style={styles.columns}>
            <View style={styles.column}>
              <LagunexSvg icon="VisitGuests" />
              <Text weight="bold">{pluralize('guest', countGuests(reservation), true)}</Text>
            </View>
            <View style={styles.column}>
              <LagunexSvg icon="VisitDay" />
              <Text weight="bold">{formatRelativeTime(readSql(start_datetime_utc), { isLong: true })}</Text>
            </View>
          </View>
          <CentredText>
            Rescheduling is a great alternative, and you won't be penalized for finding a better time. Let's
            make sure {user.firstname} can still have a great experience!
          </CentredText>
        </>
      }
      footerProps={{
        primaryActionLabel: 'Reschedule, instead',
        primaryAction: reschedule,
        secondaryActionLabel: 'I need to cancel',
        // Moves on without an event, as TryRescheduling reports the wish to cancel before it comes
        // here.
        secondaryAction: () => navigation.navigate('CancellationNotice'),
      }}
    />
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: presets[2] },
  column: { alignItems: 'center', gap: presets[2] },
});
