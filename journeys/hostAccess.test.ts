/*
 * Checks who may read a listing's access instructions. The host edits text, photos and rules on
 * one phone, then two guests open their own reservation on phones of the same sandbox: one with a
 * confirmed booking, one with a pending request. Both bookings belong to listing 1 and are picked
 * from the world before the host starts editing. Both guests see the rule about alcohol, but only
 * the confirmed one sees the way in.
 */
import type { Page } from 'playwright-core';
import { BookingStatus } from '../sandbox/data/Booking';
import { demoUser } from '../sandbox/data/lookups';
import { openApp } from './support/openApp';
import { openEditor } from './support/openEditor';
import { openLink } from './support/openLink';
import { fill, press, see, seeNo } from './support/see';

const WAY_IN = 'Down the lemon steps. The door opens with 7351.';

async function addPhoto(host: Page, file: string) {
  await press(host, '+ Add photos');
  // The wait for the file chooser has to start before the press that opens it, or the event could
  // pass unheard. Promise.all starts both in that order.
  const [chooser] = await Promise.all([host.waitForEvent('filechooser'), press(host, 'Upload from gallery')]);
  await chooser.setFiles(file);
}

test('a guest who has paid reads how to get in, and one who only asks does not', async () => {
  const { page: host, sandbox, openPhone } = await openApp({ as: 'host', now: '2031-07-02T10:00-07:00' });
  const { world } = sandbox.marketplace;
  const [guest, other] = [demoUser(world, 'guest'), demoUser(world, 'premium')];
  const bookings = world.bookings.filter(({ listingId }) => listingId === 1);
  const stay = bookings.find((each) => each.guestId === guest.id && each.status === BookingStatus.Confirmed);
  const request = bookings.find(({ status }) => status === BookingStatus.Pending);
  if (!stay || !request) throw new Error("The host's pool lacks a stay or a request.");
  // The request goes to another guest, so that the one who asks is not the one who has paid and
  // cannot read the instructions through a booking of their own.
  request.guestId = other.id;
  // Few enough to need no lifeguard, whose offer would come first.
  Object.assign(stay.party, { adults: 2, children: 0 });

  await openEditor(host, 'GreetingAndAccess');
  await fill(host, 'Access instructions', WAY_IN);
  await press(host, 'Remove photo 1');
  await addPhoto(host, 'docs/booking.jpg');
  // One photo was removed and one added, so the new one is the fifth of five. Waiting for it keeps
  // Save from being pressed before the photo is in the list.
  await host.getByRole('img', { name: 'Photo 5 of 5' }).waitFor();
  await press(host, 'Save');
  await press(host, 'PreferencesRules');
  await host.getByRole('radiogroup', { name: 'Alcohol' }).getByRole('radio', { name: 'Yes' }).click();
  await press(host, 'Save space rules');
  await see(host, 'Listing editors');

  const paying = await openPhone({ as: 'guest' });
  await openLink(paying, `reservation-details/${stay.id}`);
  await see(paying, WAY_IN);
  // The count of five has to reach the guest as well, which shows that the removal and the
  // addition were both saved.
  await paying.getByRole('button', { name: 'Photo 1 of 5' }).waitFor();
  await paying.getByLabel('Alcohol: allowed').waitFor();

  const asking = await openPhone({ as: 'premium' });
  await openLink(asking, `reservation-details/${request.id}`);
  // The rule comes first because it proves that the reservation has loaded. On an empty screen the
  // two checks for absence would pass without meaning anything.
  await asking.getByLabel('Alcohol: allowed').waitFor();
  await seeNo(asking, WAY_IN);
  await seeNo(asking, 'Access instructions');
});
