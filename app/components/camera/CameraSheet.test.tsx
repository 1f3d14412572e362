/*
 * Drives `CameraSheet` on a simulated phone and checks what reaches the owner's callbacks, which
 * alerts appear and whether the sheet stays open. The tests go through `pick`, which renders an
 * owner, sets up the phone, opens the sheet and presses a row. Fake timers then let a test step
 * through the deliveries. Photos and videos report to one shared mock, which is cleared before
 * each test.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { imagePicker } from '@/platform/imagePicker';
import type { PickerAsset } from '@/platform/imagePicker/types';
import { type SimulatorSettings, simulator } from '@/platform/simulator';
import { CameraSheet, type CameraSheetProps } from './CameraSheet';

/**
 * 10 * 1024 * 1024. The cases sit one byte below it, on it, on its double and one byte past that.
 */
const TEN_MB = 10_485_760;
const GALLERY = 'Upload from gallery';

const sheet = createRef<SheetHandle>();
const callback = jest.fn();

const asset = (changes?: Partial<PickerAsset>): PickerAsset => ({
  path: 'file:///pool.png',
  data: 'cG9vbA==',
  width: 4000,
  height: 3000,
  mime: 'image/png',
  size: 1000,
  ...changes,
});
/**
 * Runs the timers that fall due and lets promises settle between them, so `pass(0)` is enough to
 * finish work that waits for no delay.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Empty when no JPEG was written, which is how a test tells that a photo kept its own encoding.
 */
const qualities = () =>
  simulator.calls('imagePicker', 'writeJpeg').map(({ details }) => (details as { quality: number }).quality);

/** Numbers each photo by those that it holds, as the photo screens do. */
function Owner(props: Partial<CameraSheetProps>) {
  // Each render's callback holds the count of that render. If the sheet kept calling the first
  // one, every photo would be numbered 0.
  const [count, setCount] = useState(0);
  const photoCallback: CameraSheetProps['photoCallback'] = (...photo) => {
    // The count goes last, so a recorded call reads as image, details, number.
    callback(...photo, count);
    setCount(count + 1);
  };
  return (
    <CameraSheet
      isModal
      forwardRef={sheet}
      photoCallback={photoCallback}
      videoCallback={callback}
      {...props}
    />
  );
}

/**
 * Returns once the pick has settled as far as it can without time passing. With several photos
 * only the first has been delivered by then, and the test advances the clock for the others.
 */
async function pick(row: string, phone: Partial<SimulatorSettings>, props?: Partial<CameraSheetProps>) {
  await renderWithApp(<Owner {...props} />);
  simulator.set(phone);
  act(() => sheet.current?.present());
  await settleSheets();
  fireEvent.press(screen.getByRole('button', { name: row }));
  await pass(0);
}

/**
 * Settles the sheet before looking, since a sheet still on its way out could have its rows on
 * screen.
 */
async function isOpen() {
  await settleSheets();
  return screen.queryByText(GALLERY) !== null;
}

beforeEach(() => {
  // These two stay real so that promise work can go on while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  callback.mockClear();
});
afterEach(() => jest.useRealTimers());

// Below the limit the PNG is passed on as it is. From the limit up to its double it becomes a JPEG
// of quality 0.5, and a single byte more lowers that to 0.35.
test.each([
  { size: TEN_MB - 1, mime: 'image/png', written: [] },
  { size: TEN_MB, mime: 'image/jpeg', written: [0.5] },
  { size: 2 * TEN_MB, mime: 'image/jpeg', written: [0.5] },
  { size: 2 * TEN_MB + 1, mime: 'image/jpeg', written: [0.35] },
])('a photo of $size bytes becomes a data address of $mime', async ({ size, mime, written }) => {
  await pick('Take a photo', { pickedMedia: [asset({ size })] });

  expect(callback.mock.calls).toMatchObject([
    [`data:${mime};base64,cG9vbA==`, { mime, width: 4000, error: null }, 0],
  ]);
  expect(qualities()).toEqual(written);
  expect(await isOpen()).toBe(false);
});

// Without `limitSize` a photo of exactly the limit is already refused, and the owner is told by a
// null image and an error. In the last row the photo of 4000 by 3000 is scaled down first, so its
// original bytes do not count.
test.each([
  { size: TEN_MB - 1, limitSize: undefined, image: 'file:///pool.png', error: null },
  {
    size: TEN_MB,
    limitSize: undefined,
    image: null,
    error: 'Please only select images thar are smaller than 10 megabytes.',
  },
  { size: 2 * TEN_MB, limitSize: { width: 600, height: 600 }, image: 'file:///pool.png', error: null },
])(
  'a file is refused only by its bytes after the resize: $size, $limitSize',
  async ({ size, limitSize, image, error }) => {
    await pick(GALLERY, { pickedMedia: [asset({ size })] }, { format: 'file', limitSize });
    expect(callback.mock.calls).toMatchObject([[image, { error }, 0]]);
  },
);

test('several photos are cut to the limit and reach the newest callback at 0, 10 and 30 ms', async () => {
  const pickedMedia = ['a', 'b', 'c', 'd', 'e'].map((path) => asset({ path }));
  await pick(GALLERY, { pickedMedia }, { format: 'file', allowMultiple: true, maxImageCount: 3 });

  const delivered = [];
  // Each delay starts after the one before it, so waits of 0, 10 and 20 ms deliver at 0, 10 and
  // 30. These steps stop at 9, 10, 29, 30 and 530 ms: just before and right at each delivery, then
  // long after, to show that no fourth photo follows.
  for (const ms of [9, 1, 19, 1, 500]) {
    await pass(ms);
    delivered.push(callback.mock.calls.length);
  }

  expect(delivered).toEqual([1, 2, 2, 3, 3]);
  expect(callback.mock.calls.map(([path, , index]) => `${index}${path}`)).toEqual(['0a', '1b', '2c']);
  expect(await isOpen()).toBe(false);
});

// Each row puts one value on its limit and the other one past it, which shows that the limit
// itself is allowed and that the two flags do not affect each other.
test.each([
  { duration: 300_000, size: 268_435_457, errors: { exceedsDuration: false, exceedsSize: true } },
  { duration: 300_001, size: 268_435_456, errors: { exceedsDuration: true, exceedsSize: false } },
])('a video over a limit is handed over with $errors', async ({ duration, size, errors }) => {
  const video = asset({ path: 'file:///tour.mp4', mime: 'video/mp4', duration, size });
  await pick('Record a video', { pickedMedia: [video] }, { isVideoUploader: true, format: 'file' });
  expect(callback.mock.calls).toEqual([['file:///tour.mp4', { size, mime: 'video/mp4', errors }]]);
});

test.each<[string, Partial<SimulatorSettings>, string[]]>([
  ['a cancel', { pickedMedia: 'cancel' }, []],
  ['a refused permission', { cameraPermission: 'denied' }, ['Enable Camera permissions']],
  ['a failed resize', { pickedMedia: [asset({ size: TEN_MB })] }, ['Something went wrong']],
])('after %s the sheet stays open and hands nothing over', async (_, phone, titles) => {
  // Matters to the last row alone, whose photo is large enough to be resized. The other two end
  // before there is a photo.
  const resize = jest.spyOn(imagePicker, 'resizeImage').mockRejectedValue(new Error('Out of memory'));
  await pick('Take a photo', phone);
  resize.mockRestore();

  // An empty list of titles demands that there was no alert at all, so a cancel has to be silent.
  expect(simulator.calls('systemAlert')).toMatchObject(titles.map((title) => ({ details: { title } })));
  expect(callback).not.toHaveBeenCalled();
  await settleSheets();
  expect(screen.getByRole('button', { name: GALLERY, includeHiddenElements: true })).toBeEnabled();
});

test('the sheet takes one pick at a time, also if it is opened anew while the first is still on its way', async () => {
  // Replaced once the picker is opened. Until the test calls it, the pick stays unfinished.
  let end = () => {};
  const open = jest.spyOn(imagePicker, 'openPicker').mockImplementation(
    () =>
      new Promise((resolve) => {
        end = () => resolve([asset()] as never);
      }),
  );
  const row = (name: string) => screen.getByRole('button', { name });
  await pick(GALLERY, {}, { format: 'file', allowMultiple: true });
  expect(row(GALLERY)).toBeBusy();
  expect(row('Take a photo')).toBeDisabled();
  act(() => sheet.current?.close());
  await settleSheets();
  act(() => sheet.current?.present());
  await settleSheets();
  // The first pick outlives the closing of its sheet, so this press must not open a second picker.
  fireEvent.press(row(GALLERY));
  expect(row(GALLERY)).toBeBusy();
  expect(open).toHaveBeenCalledTimes(1);

  // The late photo still reaches the owner, once, and the sheet that was opened anew closes after
  // it.
  end();
  await pass(0);
  expect(callback).toHaveBeenCalledTimes(1);
  expect(await isOpen()).toBe(false);
  open.mockRestore();
});
