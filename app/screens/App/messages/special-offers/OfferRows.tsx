/*
 * Presents an offer's terms as rows for the day and time, the guests and the amenities. It holds
 * no state: it writes out the configuration it is given and hands each press back to the caller.
 * The same rows serve for editing and for looking, depending on which handlers are passed.
 */
import { Text } from 'korvane';
import pluralize from 'pluralize';
import { EditTab } from '@/components';
import { sumGuests } from '@/components/utils/sumGuests';
import { getGuestsText } from '@/components/utils/text/getGuestsText';
import { writeTimeSpan } from '@/components/utils/time/clockTimes';
import { writeTranslatedDay } from '@/components/utils/time/writeTime';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';

type Props = {
  bookingConfig: BookingConfig;
  /** About the time. */
  warning?: string;
  /** Those that are part of the offer. */
  amenities: readonly { id: string; title?: string | null }[];
  /** Without them, the offer can only be looked at. */
  onPressDate?(): void;
  onPressGuests?(): void;
  onPressAmenities?(): void;
};

/** When, who and with what. */
export function OfferRows({
  bookingConfig,
  warning,
  amenities,
  onPressDate,
  onPressGuests,
  onPressAmenities,
}: Props) {
  const { selectedDate, startTime, endTime } = bookingConfig;
  // A day without both times still counts as not chosen. As the parts are constants, this test
  // also narrows them to present values in the rows below.
  const hasTimes = !!selectedDate && !!startTime && !!endTime;
  // Amenities without a title are dropped, or the joined list would have gaps. If nothing is left,
  // the row shows "None included" while it can be pressed, and is absent otherwise.
  const extras = amenities.map(({ title }) => title).filter(Boolean);

  return (
    <>
      <EditTab
        noBorder
        title={hasTimes ? writeTranslatedDay(selectedDate, 'Thursday, July 4') : 'Day and time'}
        subtitle={hasTimes ? writeTimeSpan(startTime, endTime) : 'Not chosen yet'}
        ctaTitle={hasTimes ? 'Change' : 'Choose'}
        onPress={onPressDate}
      >
        {warning && (
          <Text role="status" preset="subheadline" color="red">
            {warning}
          </Text>
        )}
      </EditTab>
      <EditTab
        title={pluralize('guest', sumGuests(bookingConfig), true)}
        subtitle={getGuestsText(bookingConfig)}
        onPress={onPressGuests}
      />
      {(extras.length > 0 || onPressAmenities) && (
        <EditTab
          title="Amenities"
          subtitle={extras.join(', ') || 'None included'}
          onPress={onPressAmenities}
        />
      )}
    </>
  );
}
