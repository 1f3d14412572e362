import { demoUser } from '../sandbox/data/lookups';
import { goToCheckout } from './support/goToCheckout';
import { openApp } from './support/openApp';
import { openEditor } from './support/openEditor';
import { openLink } from './support/openLink';
import { fill, press, see } from './support/see';

const now = '2031-07-02T10:00-07:00';

test('a guest who books gets the message that the host has written for it, filled in', async () => {
  const { page: host, sandbox, openPhone } = await openApp({ as: 'host', now });
  await openEditor(host, 'ManageAutomatedMessagesV2');
  await press(host, 'Set up Booking confirmed');
  await host.getByRole('textbox', { name: 'Message', exact: true }).click();
  await host.keyboard.press('Control+A');
  await host.keyboard.type('Tom & Jerry say hi, ');
  await press(host, 'Add details');
  await press(host, "Guest's first name");
  await host.keyboard.type('!');
  await host.keyboard.press('Enter');
  await host.keyboard.type('Come in from ');
  await press(host, 'Add details');
  await press(host, 'End time');
  await host.keyboard.press('Backspace');
  await press(host, 'Add details');
  await press(host, 'Start time');
  await press(host, 'Save');
  await host.getByRole('switch', { name: 'Booking confirmed', checked: true }).waitFor();

  const { world } = sandbox.marketplace;
  // Leaves the guest nothing to choose but a single booking.
  for (const pass of world.passes) pass.state = 'INACTIVE';
  const guest = await openPhone({ as: 'guest' });
  await goToCheckout(guest, sandbox, 1, 'Friday, July 4, 2031');
  await press(guest, /^Confirm and pay/);
  await see(guest, /officially yours!$/);
  await openLink(guest, sandbox, `messages/${demoUser(world, 'host').id}`);
  await see(guest, /^Tom & Jerry say hi, Maya!\s+Come in from 9:00 AM$/);
});

test('a guest is offered what the host has made up, at the price that was typed', async () => {
  const { page: host, sandbox, openPhone } = await openApp({ as: 'host', now });
  await openEditor(host, 'SpaceAmenities');
  await press(host, '+ Add your own amenity');
  await fill(host, 'Amenity name', 'Lemonade on ice');
  await host.getByRole('radio', { name: 'Premium' }).click();
  await host.getByRole('textbox', { name: 'Price, per hour' }).click();
  // As fast as it goes: a sheet that is drawn late would swallow the point.
  await host.keyboard.type('4.50');
  await press(host, 'Save amenity');
  await press(host, 'Save amenities');
  await see(host, 'Successfully saved');

  const guest = await openPhone({ as: 'guest' });
  await openLink(guest, sandbox, 'pooldetails/1');
  await see(guest, 'Lemonade on ice');
  await see(guest, '$4.50/hr');
});
