/*
 * Checks that pressing the Klarna row switches the choice in the checkout store on and off again,
 * and that each press sends one analytics event.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import { userStore } from '@/core/stores/userStore';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { PayWithKlarna } from './PayWithKlarna';

/**
 * The ids are strings here, while the event is expected to carry numbers: '34' becomes 34.
 */
const listing = { id: '12', title: 'Palm court', user: { id: '34' } };

test('a press ticks Klarna and the next one lets go, each told once', async () => {
  const track = watchEvents();
  await renderWithApp(<PayWithKlarna listing={listing} pricingSummary={{ guestTotal: 90.5 }} />, {
    as: 'guest',
  });
  const details = {
    guestId: Number(userStore.getState().user?.id),
    hostId: 34,
    listingId: 12,
    listingTitle: 'Palm court',
    totalPrice: 90.5,
  };

  // The first round finds the box unticked and ticks it, the second starts from that state.
  // Clearing the mock in between lets each round expect exactly one call, with the same details
  // both times.
  for (const isUsingKlarna of [true, false]) {
    track.mockClear();
    fireEvent.press(
      screen.getByRole('checkbox', { name: 'Pay over time with Klarna', checked: !isUsingKlarna }),
    );
    expect(checkoutStore.getState().isUsingKlarna).toBe(isUsingKlarna);
    expect(track.mock.calls).toStrictEqual([['userPressedPayWithKlarna', details]]);
  }
});
