import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { EditBookingState } from '@/domain/booking-changes/EditBookingState';
import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import { EditAmenitiesTab } from './EditAmenitiesTab';
import { EditDateTab } from './EditDateTab';
import { EditGuestsTab } from './EditGuestsTab';
import type { EditRowProps } from './EditRowProps';

const amenity = (id: string, title: string) => ({ id, title, price_amount: 5, price_type: 'Flat' });
const grill = amenity('1', 'Grill');
const towels = amenity('2', 'Towels');
const sauna = amenity('3', 'Sauna');

const booking = {
  id: '7',
  current_premium_amenities: [grill, towels],
  pool: { time_zone: 'America/New_York', country_code: 'US' },
} as unknown as BookingInfo;
const bookingConfig = { selectedDate: '2031-07-04', startTime: 9.25, endTime: 24, adults: 2, children: 1 };
const other = { ...bookingConfig, endTime: 24.5, infants: 1, pets: 2 };
const change = { premium_amenities: [towels, grill, sauna] } as unknown as BookingInfo['edited_fields'];

function Rows({ edit, ...rows }: EditRowProps & { edit: Partial<EditBookingContextValue> }) {
  const value = { ...useEditBookingContext(), booking, bookingConfig, ...edit };
  return (
    <EditBookingState value={value}>
      <EditDateTab {...rows} />
      <EditGuestsTab {...rows} />
      <EditAmenitiesTab {...rows} />
    </EditBookingState>
  );
}

const BOOKED = ['Jul 4, 2031', '9:15 AM - 12:00 AM', '3 guests (2 adults, 1 child)', '2 amenities'];
const OTHER = [
  'Jul 4, 2031',
  '9:15 AM - 12:30 AM',
  '6 guests (2 adults, 1 child, 1 infant, 2 pets)',
  '3 amenities',
];
const NOTHING: string[] = [];

test.each<[string, EditRowProps, Partial<EditBookingContextValue>, string[], string[]]>([
  ['no edits', {}, { filteredPendingAmenityEdits: ['2', '1'] }, NOTHING, NOTHING],
  ['no extras left', {}, { filteredPendingAmenityEdits: [] }, ['2 amenities'], ['No paid amenities']],
  [
    'an open change',
    { userIsReviewing: true },
    { requestedBookingConfig: other, editedFields: change },
    BOOKED,
    OTHER,
  ],
  [
    'the latest change',
    { userIsReviewing: true, swap: true },
    { requestedBookingConfig: other, lastChangeRequest: change },
    OTHER,
    BOOKED,
  ],
])('with %s the rows tell before and after', async (_, rows, edit, before, after) => {
  await renderWithApp(<Rows {...rows} edit={edit} />);
  expect(screen.queryAllByLabelText(/^Before: /).map((line) => line.props.children)).toEqual(before);
  for (const line of after.length > 0 ? after : BOOKED) expect(screen.getAllByText(line)).not.toHaveLength(0);
});

test('a host looks at the extras of a request', async () => {
  jest.useFakeTimers();
  const track = watchEvents();
  await renderWithApp(<Rows userIsReviewing edit={{ editedFields: change, currentUserIsHost: true }} />);
  fireEvent.press(screen.getByRole('button', { name: 'View, Amenities' }));
  await settleSheets();
  screen.getByRole('heading', { name: '3 Amenities' });
  const listed = screen.getAllByText(/^(Newly added|Already added|Removed|Grill|Towels|Sauna)$/);
  expect(listed.map((text) => text.props.children)).toEqual([
    'Newly added',
    'Sauna',
    'Already added',
    'Towels',
    'Grill',
  ]);
  expect(track).toHaveBeenCalledWith('hostPressedViewLatestBookingAmenityModifications', { bookingId: 7 });
});

test.each<[string, EditRowProps, Partial<EditBookingContextValue>, string[]]>([
  ['the guest edits', {}, {}, ['Date and time', "Who's coming", 'Amenities']],
  ['the host reviews', { userIsReviewing: true }, { currentUserIsHost: true }, ['Date and time']],
  ['the guest reviews', { userIsReviewing: true }, {}, []],
  ['the host looks back', { userIsReviewing: true, swap: true }, { currentUserIsHost: true }, []],
])('while %s, the right rows can change, and none while a change is sent', async (_, rows, edit, titles) => {
  const track = watchEvents();
  await renderWithApp(<Rows {...rows} edit={{ ...edit, editInProgress: true }} />);
  const buttons = screen.queryAllByRole('button', { name: /^Change, / });
  expect(buttons.map(({ props }) => props.accessibilityLabel)).toEqual(
    titles.map((title) => `Change, ${title}`),
  );
  for (const button of buttons) fireEvent.press(button);
  expect(track).not.toHaveBeenCalled();
});
