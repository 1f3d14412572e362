import { imagePicker } from '@/platform/imagePicker';
import { simulator } from '@/platform/simulator';
import { createImagePicker } from './createImagePicker';
import type { PickerAsset, PickerOptions } from './types';

const photo = (width: number, height: number): PickerAsset => ({
  path: 'file:///pool.png',
  data: 'cG9vbA==',
  width,
  height,
  mime: 'image/png',
  size: 1000,
});
const box = { width: 1024, height: 1024 };

afterEach(() => simulator.reset());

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
  const picker = createImagePicker({
    requestCameraPermission: async () => true,
    choose: async () => [photo(8000, 6000), photo(8000, 6000)],
    readBase64: async () => '',
    async writeJpeg(asset, size) {
      inWork.add(asset);
      await new Promise(setImmediate);
      expect(inWork.size).toBe(1);
      inWork.delete(asset);
      return { ...asset, ...size };
    },
  });
  expect(await picker.openPicker({ ...box, multiple: true })).toHaveLength(2);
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
  expect(simulator.calls('imagePicker', 'choose')).toEqual([]);
  await expect(imagePicker.openPicker()).resolves.toBeDefined();
});
