/*
 * Saves three of a host's forms and then reads the outcome on the listing as a guest. The first
 * save is made to fail once, to show that the form keeps its input and can be sent again. Both
 * phones use one sandbox, and the id of the host's first listing ties the forms to the page that
 * the guest opens.
 */
import { demoUser, listingsOfHost } from '../sandbox/data/lookups';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { fill, press, see } from './support/see';

test('what a host sets, guests read on the listing; a refused save keeps it and says so', async () => {
  const { page, sandbox, openPhone } = await openApp({ as: 'host' });
  const { world, faults } = sandbox.marketplace;
  const [pool] = listingsOfHost(world, demoUser(world, 'host').id);
  // Each form is reached by its own link, so no form depends on the way back from the one before.
  const openForm = (form: string) => openLink(page, `host?listingId=${pool?.id}&formId=${form}`);

  await openForm('parking');
  await press(page, /^Increase/);
  await page.getByRole('checkbox', { name: 'Public parking lot' }).click();
  const note = 'Anything else about parking?';
  await fill(page, note, 'Mind the olive tree.');
  // The fault is used up after one call, so the second press of the same button succeeds with
  // nothing typed again.
  faults.fail({ operation: 'updateListingProperties', times: 1, message: 'Please try that again.' });
  await press(page, 'Save parking settings');
  await see(page, 'Please try that again.');
  expect(await page.getByRole('textbox', { name: note }).inputValue()).toBe('Mind the olive tree.');
  await press(page, 'Save parking settings');
  await see(page, 'Successfully saved');

  await openForm('privacy');
  await page.getByRole('radio', { name: /^Secluded/ }).click();
  await press(page, 'Save privacy setting');
  await see(page, 'Successfully saved');

  await openForm('space-features');
  await page.getByRole('checkbox', { name: 'Waterfall' }).click();
  await press(page, 'Save features');
  await see(page, 'Successfully saved');

  const guest = await openPhone({ as: 'guest' });
  await openLink(guest, `pooldetails/${pool?.id}`);
  // The one press on Increase has to end at four cars here, so this checks the stored number and
  // not just that a save took place.
  await see(guest, /^Up to 4 cars on site/);
  await see(guest, 'Secluded');
  await press(guest, /^Show all \d+ features/);
  await see(guest, 'Waterfall');
});
