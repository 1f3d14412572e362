/*
 * Signs the guest in and out and checks whether a reservation stands in their list. signIn stores
 * the token before it refreshes the user, and signOut closes the app before it logs out, whereas
 * leave logs out at once.
 */
import { act } from '@testing-library/react-native';
import { clientRef } from '@/core/graphql/clientRef';
import { setAccessToken } from '@/core/session/accessToken';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUser } from '@/core/session/refreshUser';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { guestBookingsList } from '@/domain/reservations/reservationForCard';
import * as app from './app';

/** Also while a request is on its way. */
export const leave = () => handleLogout();

export async function signOut() {
  await app.close();
  await act(async () => leave());
}

export async function signIn(token: string) {
  await setAccessToken({ accessToken: token });
  const { client } = clientRef;
  // A failed refresh is swallowed, so signIn still resolves and the token stays set.
  if (client) await app.settle(() => refreshUser(client).catch(() => {}));
}

/**
 * A reservation in any other status counts as not there, even if it is listed.
 */
const STANDING: number[] = [
  BookingStatuses.Pending,
  BookingStatuses.Approved,
  BookingStatuses.Confirmed,
  BookingStatuses.Completed,
];

/** Among the guest's reservations. Nothing where they can't be loaded. */
export async function hasReservation(id: number) {
  let isThere: boolean | undefined;
  await app.settle(async () => {
    const answer = await clientRef.client
      ?.query({ query: guestBookingsList, variables: { count: 50 }, fetchPolicy: 'no-cache' })
      .catch(() => undefined);
    const { today, upcoming, past } = answer?.data ?? {};
    // A missing group counts as empty, so one absent list doesn't hide the others.
    const all = [today, upcoming, past].flatMap((kind) => kind?.data ?? []);
    isThere = answer && all.some((each) => Number(each.id) === id && STANDING.includes(each.status));
  });
  return isThere;
}
