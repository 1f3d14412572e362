/*
 * Checks that layouts hold in windows of unusual or changing size: lightbox, pager, Home,
 * membership offer, booking and search. The first two open single exhibits in a gallery, the
 * others the whole app. Positions are compared through bounding boxes read in the page, and the
 * helpers poll until these fit, because a layout or an animation may still be settling when a step
 * returns. A size is therefore changed first and waited for after, before the next key or press.
 */
import type { Locator, Page } from 'playwright-core';
import { openApp } from './support/openApp';
import { findExhibit, openGallery } from './support/openGallery';
import { openLink } from './support/openLink';
import { press, see, tab } from './support/see';

const UNFOLDED = { width: 700, height: 844 };
/**
 * What a pager's page leaves of the window's width, so one step is the width less 32.
 */
const MARGINS = 32;
const SPLIT = { width: 320, height: 420 };

/** Waits until the photo's page lies over the whole window, and no more. */
const seePhoto = (page: Page, number: number) =>
  page.waitForFunction((selector) => {
    // A photo that is not there yet has no box, which compares as false and is tried again. The
    // height may be off by a fraction of a pixel, while left edge and width must match exactly.
    const box = document.querySelector(selector)?.getBoundingClientRect();
    return box?.x === 0 && box.width === innerWidth && Math.abs(box.height - innerHeight) < 1;
  }, `[role="dialog"] [role="img"][aria-label="Photo ${number}"]`);

/** Waits until the one stands above the other, and whole. */
const seeAbove = async (page: Page, upper: Locator, lower: Locator) =>
  page.waitForFunction(
    ([above, below]) =>
      above && below && above.getBoundingClientRect().bottom <= below.getBoundingClientRect().top,
    await Promise.all([upper.elementHandle(), lower.elementHandle()]),
  );

// Photo 5 is the last of five, so a position kept in pixels from the old width would show up as
// another photo or a part of one.
test('the lightbox stays on its picture when the window changes its size, and pages on from there', async () => {
  const page = await openGallery();
  await findExhibit(page, 'ImageLightbox');
  await press(page, 'Open photo 5');
  await seePhoto(page, 5);

  await page.setViewportSize(UNFOLDED);
  await seePhoto(page, 5);
  await page.keyboard.press('ArrowLeft');
  await see(page, /^4 ?\/ ?5/);

  // Narrower than before and much lower: the photo reached by the key must be kept, not the one
  // first opened.
  await page.setViewportSize(SPLIT);
  await seePhoto(page, 4);
  await see(page, /^4 ?\/ ?5/);
});

test('a pager stays on its last page when the window grows', async () => {
  const page = await openGallery();
  await findExhibit(page, 'Swipeable');
  const pager = await page.getByRole('group', { name: 'Passes', exact: true }).elementHandle();
  // Notes where a scroll came to rest, so that the waits below are not met by an offset the pager
  // is merely passing.
  await pager?.evaluate((list) =>
    list.addEventListener('scrollend', () => list.setAttribute('data-rest', `${list.scrollLeft}`)),
  );
  const restAt = (offset: number) => page.locator(`[data-rest="${offset}"]`).waitFor();

  // At a width of 390 a page is 358 wide, so the two presses come to rest at 358 and 716.
  for (const index of [1, 2]) {
    await press(page, 'Next pass');
    await restAt(index * (390 - MARGINS));
  }
  await page.setViewportSize({ width: 900, height: 844 });
  // The pages are now 868 wide and the last begins at 1736. The old offset of 716 would lie within
  // the first.
  await restAt(2 * (900 - MARGINS));
});

test('a phone that was opened sideways and then turned shows what any other does', async () => {
  const { page, openPhone } = await openApp({ as: 'guest', viewport: { width: 844, height: 390 } });
  await see(page, 'What’s new?');
  await page.setViewportSize({ width: 390, height: 844 });

  // A second phone that was upright from the start gives the places to compare with.
  const upright = await openPhone({ as: 'guest' });
  await see(upright, 'What’s new?');
  const placesOn = (phone: Page) =>
    Promise.all(['Plan a Pool day', 'What’s new?'].map((text) => phone.getByText(text).boundingBox()));
  expect(await placesOn(page)).toEqual(await placesOn(upright));
});

test("on a small phone the membership offer shows both plans' prices, and the card's last digits", async () => {
  const { page } = await openApp({
    as: 'guest',
    now: '2027-06-01T12:00-07:00',
    viewport: { width: 320, height: 568 },
  });
  await tab(page, 'Profile').click();
  await press(page, /Get the Zerazi Ziro/);
  const footer = page.getByRole('button', { name: 'Pay with Visa ending in 4242' });
  // Both prices must end above the footer button, or it would cover them on so low a screen.
  for (const price of ['$79', '$19.99']) {
    await seeAbove(page, page.getByRole('radio').getByText(price, { exact: true }), footer);
  }

  const card = page.getByText('Pay with Visa ending in 4242');
  // Content larger than its own box is content that is cut off or shortened.
  const isCut = (text: Element) =>
    text.scrollWidth > text.clientWidth || text.scrollHeight > text.clientHeight;
  // Finding the text is not enough, since the page holds all of it even where the screen shows
  // only a part.
  expect(await card.evaluate(isCut)).toBe(false);
});

test('on a small phone a free time shows whole, and "Continue" stays where it is once the time is chosen', async () => {
  const { page } = await openApp({
    as: 'guest',
    now: '2031-07-02T10:00-07:00',
    viewport: { width: 320, height: 568 },
  });
  await openLink(page, 'pooldetails/5');
  await press(page, 'Continue');
  const button = page.getByRole('button', { name: 'Continue', exact: true });
  const time = page.getByRole('radiogroup', { name: 'Available times' }).getByRole('radio').first();
  await seeAbove(page, time, button);
  // Taken before the choice, to be compared with the place after it.
  const place = await button.boundingBox();

  await time.click();
  // The subtotal comes with the choice. Measuring before it shows could miss a shift that it
  // causes.
  await see(page, 'Subtotal');
  expect(await button.boundingBox()).toEqual(place);
});

test('on a small phone each question of a search opens between the header and the footer', async () => {
  const { page } = await openApp({
    as: 'guest',
    viewport: { width: 320, height: 568 },
    // Set before the app opens, so that it starts in this group.
    before: ({ marketplace }) => marketplace.setGroup('search_v2_control'),
  });
  // `lowest` is the control furthest down in the question: if it ends above the footer, what
  // stands over it does too.
  const seeWhole = async (question: string, lowest: Locator) => {
    // The elements are looked up once but their boxes are read at every poll, so a question that
    // is still sliding open gets time to settle.
    await page.waitForFunction(
      ([header, first, last, footer]) => {
        const [top, from, to, bottom] = [header, first, last, footer].map((part) =>
          part?.getBoundingClientRect(),
        );
        // Touching edges count as fitting: a header that ends at 60 allows a question that begins
        // at 60.
        return top && from && to && bottom && top.bottom <= from.top && to.bottom <= bottom.top;
      },
      await Promise.all(
        [
          page.getByRole('button', { name: 'Close' }),
          page.getByText(question),
          lowest,
          page.getByRole('button', { name: /^Show/ }),
        ].map((part) => part.elementHandle()),
      ),
    );
  };

  await tab(page, 'Explore').click();
  await page.getByRole('button', { name: /^Change search/ }).click();
  await press(page, /^When/);
  await seeWhole('When would you like to book?', page.getByRole('button', { name: 'Calendar' }));
  // Leads on to the time by itself.
  await press(page, /^Tomorrow/);
  await seeWhole('What time works best?', page.getByRole('slider', { name: 'Time, Minimum' }));
  // Opened by hand, unlike the time, which followed from choosing a day.
  await press(page, /^Who\?/);
  await seeWhole("Who's coming?", page.getByRole('button', { name: 'Increase Pets' }));
});
