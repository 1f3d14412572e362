/*
 * Checks the rules of picking from two sides. The shared `imagePicker` is fed through the
 * simulator, which prepares what is picked and records calls to the device. Pickers from
 * `phoneWith` work on a plain record of file contents instead, so a test can read back the bytes
 * or replace one device method. Both kinds come from `createImagePicker` and share one storage, on
 * which the test of interrupted picks relies.
 */
import { imagePicker } from '@/platform/imagePicker';
import { simulator } from '@/platform/simulator';
import { createImagePicker } from './createImagePicker';
import type { MediaDevice, PickerAsset, PickerOptions } from './types';

const photo = (width: number, height: number): PickerAsset => ({
  path: 'file:///pool.png',
  data: 'cG9vbA==',
  width,
  height,
  mime: 'image/png',
  size: 1000,
});
const box = { width: 1024, height: 1024 };

/** A phone that holds these files, and draws each anew as "JPEG". */
const phoneWith = (files: Record<string, string>, changes?: Partial<MediaDevice>) =>
  createImagePicker({
    requestCameraPermission: async () => true,
    choose: async () => Object.keys(files).map((path) => ({ ...photo(4000, 3000), path })),
    takeInterrupted: async () => [],
    readBase64: async (path) => btoa(files[path] ?? ''),
    // Edits the record in place. When `edit` gives nothing, the result is undefined, which sends
    // `processAsset` on to `writeJpeg`.
    async rewrite(asset, edit) {
      const content = edit(Buffer.from(files[asset.path] ?? '', 'latin1'));
      if (content) files[asset.path] = Buffer.from(content).toString('latin1');
      return content && asset;
    },
    async writeJpeg(asset) {
      if (asset.path === 'letter.txt') throw new Error('No photo');
      // The path has to be a new one: `readBase64` then finds "JPEG" there and not the source.
      files[`${asset.path}.jpg`] = 'JPEG';
      return { ...asset, path: `${asset.path}.jpg`, mime: 'image/jpeg' };
    },
    ...changes,
  });

afterEach(() => simulator.reset());

// The scale is the larger of the two ratios, capped at 1. For 4000 x 3000 they are 0.256 and
// 0.341, which gives 1365 x 1024. For 3000 x 500 they are 0.341 and 2.048, so the size stays, yet
// a JPEG is written because the width exceeds the box.
test.each([
  ['a landscape photo', photo(4000, 3000), { width: 1365, height: 1024 }],
  ['a portrait photo', photo(2048, 4096), { width: 1024, height: 2048 }],
  ['a panorama, which is not scaled up', photo(3000, 500), { width: 3000, height: 500 }],
])('%s comes back as a JPEG that covers the box', async (_, asset, size) => {
  simulator.set({ pickedMedia: [asset] });

  const fitted = await imagePicker.openPicker({ ...box, includeBase64: true });

  expect(fitted).toMatchObject({ ...size, mime: 'image/jpeg', data: asset.data });
  expect(simulator.calls('imagePicker', 'writeJpeg')[0]?.details).toMatchObject({ quality: 0.8 });
});

// `toBe` asks for the very same object, not a copy. A side of exactly 1024 is not over the box,
// and a width without a height makes no box at all.
test.each<[string, PickerAsset, PickerOptions]>([
  ['a photo that fits', photo(1024, 700), box],
  ['any photo without resizeToFit', photo(4000, 3000), { ...box, resizeToFit: false }],
  ['any photo when a side is missing', photo(4000, 3000), { width: 1024 }],
  ['a video', { ...photo(1920, 1080), mime: 'video/mp4', duration: 9000 }, { ...box, mediaType: 'any' }],
])('%s is left untouched', async (_, asset, options) => {
  simulator.set({ pickedMedia: [asset] });
  expect(await imagePicker.openCamera(options)).toBe(asset);
});

test('several photos are each fitted, in their order', async () => {
  simulator.set({ pickedMedia: [photo(2048, 2048), photo(900, 700)] });
  expect(await imagePicker.openPicker({ ...box, multiple: true })).toMatchObject([box, { width: 900 }]);
});

test('no two photos are in memory at once to be resized', async () => {
  const inWork = new Set<PickerAsset>();
  let most = 0;
  const picker = phoneWith(
    { a: '', b: '' },
    {
      async writeJpeg(asset) {
        inWork.add(asset);
        // Gives a second call time to enter. If the photos ran side by side, both would be in the
        // set by now and `most` would reach 2.
        await new Promise(setImmediate);
        most = Math.max(most, inWork.size);
        inWork.delete(asset);
        return asset;
      },
    },
  );
  expect(await picker.openPicker({ ...box, multiple: true })).toHaveLength(2);
  expect(most).toBe(1);
});

/** A JPEG's segment, whose length counts its own two bytes. */
const segment = (marker: string, content: string) =>
  `\xff${marker}${String.fromCharCode(0, content.length + 2)}${content}`;
const chunk = (name: string, content: string) =>
  `${String.fromCharCode(0, 0, 0, content.length)}${name}${content}SUM!`;
/** Two entries: which side is up, and where the place is noted. */
const EXIF =
  'Exif\0\0II*\0\x08\0\0\0\x02\0\x12\x01\x03\0\x01\0\0\0\x06\0\0\0\x25\x88\x04\0\x01\0\0\0\x26\0\0\0\0\0\0\0GPS 34 N 118 W';
const UP = 'Exif\0\0MM\0*\0\0\0\x08\0\x01\x01\x12\0\x03\0\0\0\x01\0\x06\0\0\0\0\0\0';
/**
 * The scan holds an 0xff before a zero and one before 0xd0. Neither begins a segment, so the
 * pixels after them, and the second scan, have to survive.
 */
const PICTURE = [
  segment('\xe2', 'ICC_PROFILE\0 wide colours'),
  segment('\xdb', 'tables'),
  `${segment('\xda', 'scan')}pixels\xff\0pixels\xff\xd0pixels`,
  `${segment('\xda', 'finer scan')}pixels`,
].join('');

test('a picked photo has forgotten where it was taken, and nothing else', async () => {
  // Without a box, each file goes to `rewrite` first. The first two are edited, and what follows
  // the JPEG's end is dropped too. The HEIC and the JPEG that breaks off give nothing and are
  // drawn anew. The letter fails even at that and is only marked as unreadable.
  const files = {
    'camera.jpg': `\xff\xd8${segment('\xe1', EXIF)}${segment('\xe1', 'http://ns.adobe.com/xap/1.0/\0GPS')}${PICTURE}\xff\xd9film GPS`,
    'edited.png': `\x89PNG\r\n\x1a\n${chunk('IHDR', 'size')}${chunk('eXIf', 'GPS')}${chunk('IDAT', 'pixels')}${chunk('IEND', '')}`,
    'iPhone.heic': '\0\0\0\x18ftypheic GPS',
    'cut off.jpg': `\xff\xd8${segment('\xe1', EXIF)}`,
    'letter.txt': 'GPS',
  };

  const picked = await phoneWith(files).openPicker({ multiple: true, includeBase64: true });

  expect(picked.map(({ data, isUnreadable }) => isUnreadable || atob(data ?? ''))).toEqual([
    `\xff\xd8${segment('\xe1', UP)}${PICTURE}\xff\xd9`,
    `\x89PNG\r\n\x1a\n${chunk('IHDR', 'size')}${chunk('IDAT', 'pixels')}${chunk('IEND', '')}`,
    'JPEG',
    'JPEG',
    true,
  ]);
});

test('a photo that outlived the app is given once, to the one it was taken for', async () => {
  const taken = { 'pool.jpg': '\xff\xd8\xff\xd9' };
  const takeInterrupted = async () => [{ ...photo(4000, 3000), path: 'pool.jpg' }];
  // This choice never settles, so the `finally` that clears the stored name never runs, just as
  // when the app ends behind the camera.
  const ended = phoneWith(taken, { choose: () => new Promise(() => {}) });
  const started = phoneWith(taken, { takeInterrupted });

  void ended.openCamera({ keptFor: 'listing 7' });
  await new Promise(setImmediate);
  expect(await started.takeInterrupted('listing 8')).toEqual([]);
  expect(await started.takeInterrupted('listing 7')).toMatchObject([{ path: 'pool.jpg' }]);
  expect(await started.takeInterrupted('listing 7')).toEqual([]);

  await started.openCamera({ keptFor: 'listing 7' });
  expect(await started.takeInterrupted('listing 7')).toEqual([]);

  // The app was ended twice, the second time behind somebody's own photo.
  void ended.openCamera({ keptFor: 'listing 7' });
  await new Promise(setImmediate);
  // A pick without a name removes the one still stored. Otherwise this photo would be handed to
  // listing 7.
  void ended.openCamera();
  await new Promise(setImmediate);
  expect(await started.takeInterrupted('listing 7')).toEqual([]);
});

test.each([
  ['openPicker', 'User cancelled image picker'],
  ['openCamera', 'User cancelled camera'],
] as const)('%s rejects a cancel with its code', async (open, message) => {
  simulator.set({ pickedMedia: 'cancel' });
  await expect(imagePicker[open]()).rejects.toMatchObject({ message, code: 'E_PICKER_CANCELLED' });
});

test('without its permission the camera stays shut, but the library opens', async () => {
  simulator.set({ cameraPermission: 'denied', pickedMedia: [photo(900, 700)] });

  await expect(imagePicker.openCamera()).rejects.toMatchObject({ code: 'E_NO_CAMERA_PERMISSION' });
  // The refusal comes before `choose`, so the device was never asked to open anything.
  expect(simulator.calls('imagePicker', 'choose')).toEqual([]);
  await expect(imagePicker.openPicker()).resolves.toBeDefined();
});
