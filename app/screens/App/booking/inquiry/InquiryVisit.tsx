import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { Card, Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { EditTab, useAppNavigation } from '@/components';
import { getGuestsText } from '@/components/utils/text/getGuestsText';
import { convertDecimalToTime } from '@/components/utils/time/clockTimes';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';

type Props = { listing: ListingRecord; visit: BookingConfig };

/** When the guest thinks of coming, and with whom. The booking's own steps change it, and hand it back. */
export function InquiryVisit({ listing, visit }: Props) {
  const navigation = useAppNavigation();
  const { selectedDate, startTime, endTime } = visit;
  const edit = { ...visit, pool: listing, poolDetails: listing, fromScreen: 'ContactHost', isEdit: true };
  const times =
    startTime && endTime
      ? `${convertDecimalToTime(startTime)} - ${convertDecimalToTime(endTime)}`
      : 'Any time';

  return (
    <Card style={styles.card}>
      <EditTab
        noBorder
        title={selectedDate ? format(parseISO(selectedDate), 'EEEE, MMMM d') : 'Date and time'}
        ctaTitle={selectedDate ? 'Edit' : 'Add'}
        onPress={() => navigation.navigate('SelectDateTimeScreen', edit)}
      >
        <Line>{selectedDate ? times : 'Optional'}</Line>
      </EditTab>
      <EditTab title="Guests" ctaTitle="Edit" onPress={() => navigation.navigate('SelectGuestsScreen', edit)}>
        <Line>{getGuestsText(visit)}</Line>
      </EditTab>
    </Card>
  );
}

const Line = ({ children }: { children: string }) => (
  <Text preset="subheadline" color="secondary">
    {children}
  </Text>
);

// The rows bring their own room above and below.
const styles = StyleSheet.create({ card: { paddingVertical: 0 } });
