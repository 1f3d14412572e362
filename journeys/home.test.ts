/*
 * Follows a demo guest through Home: the first greeting, a postal code, a pool near by, and the
 * sheets that come up when the app is opened again after a stay. Both tests open the app shortly
 * after noon and use comeBack to change the sandbox's world, its clock and then the page, in that
 * order. The first test closes the sheets with the server answering. The second takes the server
 * away between two sheets and brings it back without another reload.
 */
import { offerPopups } from '../sandbox/accounts/popups';
import { demoUser } from '../sandbox/data/lookups';
import { openApp } from './support/openApp';
import { press, see, seeNo, tab } from './support/see';
import { skipGreeting } from './support/skipGreeting';

const now = '2031-07-02T12:10-07:00';

/** Opens the app again when the guest's stay has ended, and they may invite friends. */
async function comeBack({ page, sandbox, clock }: Awaited<ReturnType<typeof openApp>>) {
  const { world } = sandbox.marketplace;
  // The popup is in the world before the reload, because the reload is what opens the app again
  // and lets it ask what to show. The clock goes from 12:10 to 15:10 in between.
  offerPopups(world, demoUser(world, 'guest').id, ['guest_referral']);
  await clock.advanceTo('2031-07-02T15:10-07:00');
  await page.reload();
}

test('Home asks for a place and leads to a pool near by; sheets come later, one after another', async () => {
  const app = await openApp({
    as: 'guest',
    now,
    greeting: true,
    simulator: { pushPermission: 'authorized', locationPermission: 'denied' },
  });
  const { page } = app;
  await press(page, 'Add my postal code, instead');
  const postalCode = page.getByRole('textbox', { name: 'Postal code' });
  // A place name is no postal code, so it must be refused. The alert is closed with OK before the
  // same field is filled again.
  await postalCode.fill('Los Angeles');
  await postalCode.press('Enter');
  await see(page, 'Postal code entered is not valid');
  await press(page, 'OK');
  await postalCode.fill('90026');
  await postalCode.press('Enter');

  const openPool = async () => {
    await press(page, /^Olive Grove Saltwater Pool, /);
    await see(page, 'Hosted by Daniel');
  };
  await openPool();

  await comeBack(app);
  // The list is also the expected order. Each sheet has to be gone before the next is looked for.
  for (const sheet of ['How was your trip?', /^Book .+ again!$/, 'PROMOTION UNLOCKED!']) {
    await see(page, sheet);
    await press(page, 'Close');
    await seeNo(page, sheet);
  }
  // Pressing the pool again shows that no sheet is left over Home.
  await openPool();
});

test('whoever starts without a connection has Home, its sheets can be closed, and the rest comes with it', async () => {
  const app = await openApp({ as: 'guest', now, greeting: true });
  const { page, sandbox } = app;
  await comeBack(app);
  await see(page, 'How was your trip?');
  // The first sheet is already on the screen, so only its closing meets the dead connection. The
  // next sheet still has to follow.
  sandbox.setDown(true);
  await press(page, 'Close');
  await see(page, 'PROMOTION UNLOCKED!');
  await press(page, 'Close');
  await tab(page, 'Explore').click();

  // The server has not heard of the closing, so they may greet again once it is back.
  skipGreeting(sandbox.marketplace.world);
  // Playwright runs this handler whenever the sheet stands in the way of an action, so the steps
  // below work whether or not it comes back. It is registered ahead of the reload to cover the
  // first moments too.
  await page.addLocatorHandler(page.getByText('PROMOTION UNLOCKED!'), () => press(page, 'Close'));
  await page.reload();
  await see(page, /^Welcome back/);
  await see(page, /can't reach Lagunex/);
  await tab(page, 'Profile').click();
  await tab(page, 'Home').click();
  // No reload follows. The press waits for the pool's card, so it passes only if Home fetches its
  // content by itself once the server answers.
  sandbox.setDown(false);
  await press(page, /^Olive Grove Saltwater Pool, /);
});
