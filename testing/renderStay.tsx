import { act, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { useQuery } from '@/core/graphql/hooks';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { guestBookingsListByState, type ReservationForCard } from '@/domain/reservations/reservationForCard';
import { ledgerOf } from '../sandbox/booking/ledger';
import { bookingById } from '../sandbox/data/lookups';
import type { SandboxOptions } from './connectToSandbox';
import { renderWithApp } from './renderWithApp';

const variables = { input: { status: 'Today', count: 10 } } as const;

/**
 * Early enough for a stay to go on for hours. It is the marketplace's clock alone: where the app asks whether the stay
 * runs, a test pins its own, too.
 */
const NOON = new Date('2031-07-02T12:10-07:00');

type Draw = (reservation: ReservationForCard) => ReactElement;

function Stay({ draw }: { draw: Draw }) {
  const { data } = useQuery(guestBookingsListByState, { variables });
  const reservation = data?.guestBookings.data.find((booking) => booking.checked_in_at);
  return reservation ? (
    <>
      <Text testID="stay">{reservation.id}</Text>
      {draw(reservation)}
    </>
  ) : null;
}

/** Draws something on the stay that the demo guest is on now. */
export async function renderStay(draw: Draw, options?: SandboxOptions) {
  const sandbox = await renderWithApp(<Stay draw={draw} />, { as: 'guest', now: () => NOON, ...options });
  await act(() => getUserPaymentMethods(sandbox.client));
  const { world } = sandbox.marketplace;
  const id = Number((await screen.findByTestId('stay')).props.children);
  return {
    ...sandbox,
    /** As the marketplace has it. */
    booking: bookingById(world, id),
    movements: () => ledgerOf(world).map(({ kind, amount }) => [kind, amount]),
  };
}
