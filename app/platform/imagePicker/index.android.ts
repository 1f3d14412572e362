/*
 * Connects the shared picking rules to Expo's kits on Android. Whatever the kit returns, at once
 * or after the app was ended, passes through `takeOver`, which clears the notes of videos in their
 * files and maps the assets. Photos keep theirs until the shared rules call `rewrite`, or
 * `writeJpeg` where a new image is needed.
 */
import { File, FileMode } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getPendingResultAsync,
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { clearVideoNotes } from './clearVideoNotes';
import { createImagePicker } from './createImagePicker';
import type { PickerAsset } from './types';

const mapAsset = (asset: ImagePickerAsset): PickerAsset => ({
  path: asset.uri,
  width: asset.width,
  height: asset.height,
  mime: asset.mimeType ?? (asset.type === 'video' ? 'video/mp4' : 'image/jpeg'),
  // The kit does not know the size of every file, and the limits on uploads depend on it.
  size: asset.fileSize || new File(asset.uri).size,
  duration: asset.duration ?? undefined,
});

/** All that is picked is a copy, which the kit has made for us. */
function takeOver({ assets }: ImagePickerResult) {
  // A cancel has null for `assets`. It ends as an empty list, which the shared rules turn into
  // their cancel error.
  for (const { type, uri } of assets ?? []) {
    if (type !== 'video') continue;
    const file = new File(uri).open(FileMode.ReadWrite);
    try {
      clearVideoNotes(file);
    } finally {
      file.close();
    }
  }
  return assets?.map(mapAsset) ?? [];
}

export const imagePicker = createImagePicker({
  requestCameraPermission: async () => (await requestCameraPermissionsAsync()).status === 'granted',

  async choose({ source, mediaTypes, cropping, aspect, quality, multiple, maxFiles }) {
    const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
    const picked = await launch({
      mediaTypes,
      allowsEditing: cropping,
      aspect: aspect && [aspect.width, aspect.height],
      quality,
      allowsMultipleSelection: multiple,
      selectionLimit: maxFiles,
    });
    return takeOver(picked);
  },

  async takeInterrupted() {
    const picked = await getPendingResultAsync();
    // A kept failure has a code and a message but no `assets`, and counts as nothing picked.
    return picked && 'assets' in picked ? takeOver(picked) : [];
  },

  async rewrite(photo, edit) {
    const file = new File(photo.path);
    const content = edit(await file.bytes());
    // The file must stay as it was here, since `writeJpeg` reads it next.
    if (!content) return undefined;
    file.write(content);
    return { ...photo, size: content.length };
  },

  async writeJpeg(photo, quality, size) {
    const context = ImageManipulator.manipulate(photo.path);
    // Without a size the photo is drawn in full, only to change its format and lose its notes.
    if (size) context.resize(size);
    // Released by hand: the collector does not see how much memory a bitmap holds.
    const image = await context.renderAsync().finally(() => context.release());
    const { uri, width, height } = await image
      .saveAsync({ format: SaveFormat.JPEG, compress: quality })
      .finally(() => image.release());
    return { path: uri, width, height, mime: 'image/jpeg', size: new File(uri).size };
  },

  readBase64: (path) => new File(path).base64(),
});
