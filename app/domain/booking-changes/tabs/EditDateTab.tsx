import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { EditTab, type SheetHandle } from '@/components';
import { writeTimeSpan } from '@/components/utils/time/clockTimes';
import { readSql } from '@/components/utils/time/readTime';
import { writeTranslatedDay } from '@/components/utils/time/writeTime';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { EditBookingContextValue, TimeEdits } from '@/domain/booking-changes/EditBookingValue';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { getAcceptedOffer } from '@/domain/reservations/specialOffer';
import { ChangeLines } from './ChangeLines';
import { EditDateSheet } from './EditDateSheet';
import type { EditRowProps } from './EditRowProps';
import { readOtherWishes } from './readOtherWishes';
import { trackEdit } from './trackEdit';

/** Whether somebody who is asked for another time may name one of their own instead. */
const mayCounter = ({ booking, currentUserIsHost }: EditBookingContextValue) =>
  currentUserIsHost ||
  (booking?.status === BookingStatuses.Confirmed && readSql(booking.end_datetime_utc) < Date.now());

type FirstSteps = { EditBookingScreen: undefined; EditSpecialOfferScreen: undefined };

/** When the booking is, and what its change makes of that. */
export function EditDateTab({ userIsReviewing, swap }: EditRowProps) {
  const edit = useEditBookingContext();
  const navigation = useNavigation<NavigationProp<FirstSteps>>();
  const sheet = useRef<SheetHandle>(null);
  /** The request whose other wishes are among the edits. What is taken out there stays out. */
  const countered = useRef<string>(undefined);
  const { bookingConfig, requestedBookingConfig, pendingTimeEdits } = edit;
  if (!bookingConfig) return null;

  const other = userIsReviewing ? requestedBookingConfig : pendingTimeEdits;
  const current = describe(bookingConfig);
  const compared = describe({
    selectedDate: other?.selectedDate ?? bookingConfig.selectedDate,
    startTime: other?.startTime ?? bookingConfig.startTime,
    endTime: other?.endTime ?? bookingConfig.endTime,
  });
  const isChanged = compared.join() !== current.join();
  const [before, after] = swap ? [compared, current] : [current, compared];
  const canChange = !userIsReviewing || (!swap && mayCounter(edit));

  // The host's special price can only be kept on the screen that shows it.
  const isOffer = edit.currentUserIsHost && !!getAcceptedOffer(edit.booking);
  const firstStep = isOffer ? 'EditSpecialOfferScreen' : 'EditBookingScreen';

  function change() {
    if (edit.editInProgress) return;
    trackEdit(edit, { host: 'hostPressedEditDateTime', guest: 'guestReservationEditBookingDateTime' });
    sheet.current?.present();
  }

  /** A review shows the other side's request. Own times that are picked there are sent from the flow's first step. */
  function counter() {
    const request = edit.booking?.booking_update_request?.id;
    if (countered.current !== request) {
      const { guests, amenities } = readOtherWishes(edit);
      edit.setPendingGuestEdits(guests);
      edit.setPendingAmenityEdits(amenities);
      countered.current = request;
    }
    navigation.navigate(firstStep);
  }

  return (
    <EditTab noBorder title="Date and time" onPress={canChange ? change : undefined}>
      <ChangeLines before={before} after={isChanged ? after : undefined} />
      {canChange && <EditDateSheet forwardRef={sheet} onMoved={userIsReviewing ? counter : undefined} />}
    </EditTab>
  );
}

const describe = ({ selectedDate, startTime = 0, endTime = 0 }: TimeEdits) => [
  writeTranslatedDay(selectedDate, 'Jul 4, 2024'),
  writeTimeSpan(startTime, endTime),
];
