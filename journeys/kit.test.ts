/*
 * Tries the app's building blocks on their own in the gallery, without a marketplace behind them:
 * stacked sheets, a picker wheel, a phone field, the photo sheet and the lightbox. Each test opens
 * a fresh gallery and finds its exhibit there. They work with real keys, files and the browser's
 * back, since the behavior under test depends on those.
 */
import { findExhibit, openGallery } from './support/openGallery';
import { press, see, seeNo } from './support/see';

test('back closes the top sheet, then the one under it, and only then leaves the screen', async () => {
  const page = await openGallery();
  await findExhibit(page, 'CustomSheet');
  await press(page, 'Stacked');
  await press(page, 'How to get in');
  // Counted from zero, so this is the second open dialog, the one on top. It has to be open before
  // the first step back, or that step would act on the lower sheet.
  const upper = page.locator('[role="dialog"][aria-modal="true"]').nth(1);
  await upper.waitFor();

  // Without a touch between them, a second back would leave the page.
  async function touchAndGoBack(text: string) {
    await page.getByText(text).click();
    await page.goBack();
    await seeNo(page, text);
  }
  await page.goBack();
  // Only the upper sheet may close here. The lower one is proved to be still open by the click on
  // its text that follows.
  await upper.waitFor({ state: 'detached' });
  await touchAndGoBack("Saturday at Maya's");
  await touchAndGoBack('The sheet of most features.');
});

test('a wheel keeps only the choice that is saved', async () => {
  const page = await openGallery();
  await findExhibit(page, 'PickerSheet');
  // Exact, because "5% off" is also a part of "15% off".
  const chosen = (name: string) => page.getByRole('option', { name, exact: true, selected: true }).waitFor();

  await press(page, 'Weekdays: 10% off');
  await page.getByRole('option', { name: '15% off' }).click();
  await chosen('15% off');
  await page.keyboard.press('Escape');
  // Save belongs to the sheet, so its absence shows that Escape has closed it. The 15% chosen
  // before must be forgotten when the sheet opens again.
  await seeNo(page, 'Save');

  await press(page, 'Weekdays: 10% off');
  await chosen('10% off');
  // Goes one step up the wheel, from 10% to 5%, and this time the choice is saved.
  await page.getByRole('listbox').press('ArrowUp');
  await press(page, 'Save');
  await see(page, 'Weekdays: 5% off');
});

test('a phone number is corrected in its middle', async () => {
  const page = await openGallery();
  const field = (await findExhibit(page, 'TextField')).getByPlaceholder('Mobile number');

  // The letter has to be dropped, which leaves (310) 599-0142 in the field.
  await field.pressSequentially('310x5990142');
  // Five steps go back over 2, 4, 1, 0 and the hyphen, so the caret stands behind 599. Two
  // deletions leave the single 5, and typing 55 makes it 555. This works only if the caret keeps
  // its place among the digits while the field formats them anew.
  for (let step = 0; step < 5; step++) await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('Backspace');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('55');
  expect(await field.inputValue()).toBe('(310) 555-0142');
});

test('a photo from the gallery is cropped and shrunk, and a file that is none is refused', async () => {
  const page = await openGallery();
  await findExhibit(page, 'CameraSheet');
  async function upload(buffer: Buffer) {
    // Deliberately not awaited yet: the wait has to be running when the press opens the chooser.
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Upload from gallery');
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
  }

  await press(page, 'New profile photo');
  // The name and the type claim a PNG, so only reading the content can show that it is no picture.
  await upload(Buffer.from('No picture at all'));
  await see(page, 'Something went wrong');
  await press(page, 'OK');

  // A screenshot serves as the photo. At 900 by 700 it is neither square nor small enough, so 600
  // × 600 shows both the cropping and the shrinking.
  await page.setViewportSize({ width: 900, height: 700 });
  await upload(await page.screenshot());
  await see(page, /^600 × 600, /);
});

test('the lightbox is paged by keys, and starts anew when it opens again', async () => {
  const page = await openGallery();
  await findExhibit(page, 'ImageLightbox');

  await press(page, 'Open photo 1');
  // The counter may be written with or without spaces around the slash, and the total is left
  // open.
  await see(page, /^1 ?\/ ?\d/);
  await page.keyboard.press('ArrowRight');
  await see(page, /^2 ?\/ ?\d/);
  await page.keyboard.press('Escape');
  // The counter has to vanish before the photo is opened again. Without that, the last check would
  // not tell a new start from a lightbox that never closed.
  await seeNo(page, /^2 ?\/ ?\d/);

  await press(page, 'Open photo 1');
  await see(page, /^1 ?\/ ?\d/);
});
