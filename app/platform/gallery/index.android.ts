import { Album, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import type { Gallery } from './types';

/** Since Android 11, an app may add pictures of its own without asking. */
const ANDROID_11 = 30;
const ALBUM = 'Lagunex';

async function mayWrite() {
  if (Number(Platform.Version) >= ANDROID_11) return true;
  const isWriteOnly = true;
  return (await requestPermissionsAsync(isWriteOnly)).granted;
}

export const gallery: Gallery = {
  async save(path) {
    if (!(await mayWrite())) return false;
    await Album.create(ALBUM, [`file://${path}`]);
    return true;
  },
};
