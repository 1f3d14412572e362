/*
 * Shows the planned day and party as two rows, and opens the booking step that changes the one
 * pressed. It holds no state: the visit comes in as a prop, and the steps are handed a copy of it
 * together with the way back.
 */
import { Card } from 'korvane';
import { StyleSheet } from 'react-native';
import { EditTab, useAppNavigation } from '@/components';
import { getGuestsText } from '@/components/utils/text/getGuestsText';
import { writeTimeSpan } from '@/components/utils/time/clockTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';

type Props = { listing: BookedListing; visit: BookingConfig };

/** When the guest thinks of coming, and with whom. The booking's own steps change it, and hand it back. */
export function InquiryVisit({ listing, visit }: Props) {
  const navigation = useAppNavigation();
  const { selectedDate, startTime, endTime } = visit;
  // Both steps get the whole visit, so that editing the guests does not lose the day. The
  // fromScreen value has to be the name of the route to return to.
  const edit = { ...visit, pool: listing, poolDetails: listing, fromScreen: 'ContactHost', isEdit: true };
  // A day may stand without hours, and then reads "Any time".
  const times = startTime && endTime ? writeTimeSpan(startTime, endTime) : 'Any time';

  return (
    <Card style={styles.card}>
      <EditTab
        noBorder
        title={selectedDate ? writeDay(selectedDate, 'Thursday, July 4') : 'Date and time'}
        ctaTitle={selectedDate ? 'Edit' : 'Add'}
        subtitle={selectedDate ? times : 'Optional'}
        onPress={() => navigation.navigate('SelectDateTimeScreen', edit)}
      />
      <EditTab
        title="Guests"
        ctaTitle="Edit"
        subtitle={getGuestsText(visit)}
        onPress={() => navigation.navigate('SelectGuestsScreen', edit)}
      />
    </Card>
  );
}

// The rows bring their own room above and below.
const styles = StyleSheet.create({ card: { paddingVertical: 0 } });
