import { demoUser } from '../sandbox/data/lookups';
import { goToCheckout } from './support/goToCheckout';
import { openApp } from './support/openApp';
import { openEditor } from './support/openEditor';
import { openLink } from './support/openLink';
import { press, see } from './support/see';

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
