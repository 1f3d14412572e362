/*
 * One journey sets a lowest price by dragging and checks that the sheet, the results and the
 * request sent all agree on it. The price is read from the slider after the drag, then looked for
 * in the pill's label and in the filters of the latest search. The label of the "Show" button is
 * kept as a promise and compared with the heading of the results. The guests' sheet comes last.
 */
import { openApp } from './support/openApp';
import { press, see, tab } from './support/see';

test('a guest drags the price in its sheet, and the listings keep what the button promised', async () => {
  const { page, sandbox } = await openApp({ as: 'guest' });
  await tab(page, 'Explore').click();
  await page.getByTestId('categories-entry-collection-card').first().click();
  await see(page, /^Showing \d+ pools$/);

  await page.getByRole('button', { name: /^Price/ }).click();
  await see(page, /^Show \d+ pools$/);
  // It waits until the sheet has risen.
  await page.getByTestId('filter-price-slider').hover({ position: { x: 14, y: 22 } });
  await page.mouse.down();
  await page.mouse.move(100, 600, { steps: 20 });
  await page.mouse.up();

  const price = await page.getByRole('slider', { name: /Minimum$/ }).getAttribute('aria-valuenow');
  expect(Number(price)).toBeGreaterThan(40);
  // The busy sign has to be seen first. The old count fits the same pattern, so without this wait
  // it could pass for the new one.
  await page.locator('[aria-busy="true"]').waitFor();
  await see(page, /^Show \d+ pools$/);
  const show = page.getByRole('button', { name: /^Show/ });
  // Kept whole, for example "Show 12 pools", so that changing its first word gives the heading to
  // expect, "Showing 12 pools".
  const promise = `${await show.getAttribute('aria-label')}`;
  await show.click();

  await press(page, `Price: $${price}+/hr`);
  await press(page, 'Close');
  await see(page, promise.replace('Show', 'Showing'));
  // Takes the latest search, since earlier ones went out without the price. If there was none, the
  // empty object makes the comparison below fail.
  const { variables } =
    sandbox.marketplace.requests.findLast((each) => each.operationName === 'listingsSearch') ?? {};
  expect(variables).toMatchObject({
    input: { filters: expect.arrayContaining([{ filter_key: 'price', values: [price] }]) },
  });

  await press(page, 'Guests');
  await see(page, /^Show \d+ pools$/);
  await page.getByRole('textbox', { name: 'Adults' }).fill('9');
  // Nothing is promised of a number that is still being typed, but it counts.
  await press(page, 'Show pools');
  await see(page, 'Any day • Anytime • 9 guests');
});
