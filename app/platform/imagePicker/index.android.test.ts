/*
 * Runs the Android picker against in-memory versions of the three Expo kits. `mockFiles` is the
 * disk that they share: `takePhoto` puts a file there and returns what the camera would answer,
 * the picker edits or redraws it, and the tests compare the bytes left behind. The names begin
 * with "mock" because Jest moves `jest.mock` above the imports and lets its factories use only
 * such outside names.
 */
import { getPendingResultAsync, launchCameraAsync } from 'expo-image-picker';
import { storage } from '@/platform/storage';
import { imagePicker } from './index.android';

const mockFiles = new Map<string, Buffer>();
const mockOpen = (content: Buffer = Buffer.alloc(0)) => ({
  offset: 0,
  size: content.length,
  readBytes(length: number) {
    return content.subarray(this.offset, this.offset + length);
  },
  writeBytes(bytes: Uint8Array) {
    // Writes into the very buffer that `mockFiles` holds, so an edit shows there without being
    // saved.
    content.set(bytes, this.offset);
  },
  close() {},
});
const mockResize = jest.fn();

jest.mock('expo-file-system', () => ({
  FileMode: {},
  File: jest.fn((uri: string) => ({
    size: mockFiles.get(uri)?.length,
    open: () => mockOpen(mockFiles.get(uri)),
    bytes: async () => mockFiles.get(uri),
    write: (content: Uint8Array) => void mockFiles.set(uri, Buffer.from(content)),
  })),
}));
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({ status: 'granted' }),
  launchCameraAsync: jest.fn(),
  getPendingResultAsync: jest.fn(),
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: (uri: string) => ({
      resize: mockResize,
      release() {},
      renderAsync: async () => ({
        release() {},
        async saveAsync({ format }: { format: string }) {
          mockFiles.set(`${uri}.${format}`, Buffer.from('drawn'));
          // The sides are swapped against the picked 4000 x 3000, which proves that the result
          // carries the measures of the drawn image.
          return { uri: `${uri}.${format}`, width: 3000, height: 4000 };
        },
      }),
    }),
  },
}));

/**
 * The note's length is 9: two bytes for itself and seven for its text. Without the note, 4 of 15
 * bytes are left.
 */
const JPEG = '\xff\xd8\xff\xfe\0\x09at home\xff\xd9';

function takePhoto(uri: string, mimeType: string, content: string) {
  mockFiles.set(uri, Buffer.from(content, 'latin1'));
  const assets = [{ uri, mimeType, width: 4000, height: 3000, fileSize: content.length }];
  return { canceled: false as const, assets };
}

test('a JPEG loses its notes in its file, and a HEIC is drawn anew in its full size', async () => {
  jest.mocked(launchCameraAsync).mockResolvedValueOnce(takePhoto('file:///1.jpg', 'image/jpeg', JPEG));
  expect(await imagePicker.openCamera()).toMatchObject({ path: 'file:///1.jpg', size: 4 });
  expect(mockFiles.get('file:///1.jpg')?.toString('latin1')).toBe('\xff\xd8\xff\xd9');

  jest.mocked(launchCameraAsync).mockResolvedValueOnce(takePhoto('file:///2.heic', 'image/heic', 'ftypheic'));
  const drawn = { path: 'file:///2.heic.jpeg', mime: 'image/jpeg', size: 5, width: 3000, height: 4000 };
  expect(await imagePicker.openCamera()).toEqual(drawn);
  expect(mockResize).not.toHaveBeenCalled();
});

/** A part of an MP4. */
const part = (name: string, content: string) =>
  `${String.fromCharCode(0, 0, 0, content.length + 8)}${name}${content}`;

test('a video loses what it tells of itself, and nothing in it moves', async () => {
  // The `mdat` part has 1 as its short size, so its real one follows the name: 22, for a header of
  // 16 bytes and 6 of pixels.
  const videoWith = (place: string, album: string) =>
    `${part('ftyp', 'mp42')}\0\0\0\x01mdat\0\0\0\0\0\0\0\x16pixels${part('moov', `${part('mvhd', '8 s')}${part('trak', album)}${place}`)}`;
  const noted = videoWith(part('udta', '+34-118/'), part('meta', 'home'));
  const video = takePhoto('file:///tour.mp4', 'video/mp4', noted);
  jest.mocked(launchCameraAsync).mockResolvedValueOnce({
    ...video,
    assets: video.assets.map((asset) => ({ ...asset, type: 'video' as const })),
  });

  await imagePicker.openCamera({ mediaType: 'video' });

  // Each note keeps its length under the name `free`, 8 and 4 bytes of zeros. Cutting them out
  // would shift whatever follows.
  const cleared = videoWith(part('free', '\0'.repeat(8)), part('free', '\0'.repeat(4)));
  expect(mockFiles.get('file:///tour.mp4')?.toString('latin1')).toBe(cleared);
});

test.each([
  ['a photo', takePhoto('file:///3.jpg', 'image/jpeg', JPEG), [{ path: 'file:///3.jpg', size: 4 }]],
  ['a failure', { code: 'ERR', message: 'No camera' }, []],
  ['nothing', null, []],
])('the kit has kept %s while the app was away', async (_, kept, photos) => {
  jest.mocked(getPendingResultAsync).mockResolvedValue(kept);
  // Without this name `takeInterrupted` would return early, and the last two cases would pass
  // without asking the kit.
  await storage.setItem('open-pick', 'listing 7');
  expect(await imagePicker.takeInterrupted('listing 7')).toMatchObject(photos);
});
