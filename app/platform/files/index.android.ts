import {
  cacheDirectory,
  copyAsync,
  deleteAsync,
  downloadAsync,
  EncodingType,
  getInfoAsync,
  readAsStringAsync,
  writeAsStringAsync,
} from 'expo-file-system/legacy';
import type { Files } from './types';

const SCHEME = 'file://';
const BASE64 = { encoding: EncodingType.Base64 };

const cachesFolder = (cacheDirectory ?? '').replace(SCHEME, '').replace(/\/$/, '');
const toAddress = (path: string) => (path.startsWith('/') ? SCHEME + path : path);

export const files: Files = {
  cachesFolder,
  exists: async (path) => (await getInfoAsync(toAddress(path))).exists,
  writeBase64: (path, base64) => writeAsStringAsync(toAddress(path), base64, BASE64),
  readBase64: (address) => readAsStringAsync(toAddress(address), BASE64),
  copy: (from, to) => copyAsync({ from: toAddress(from), to: toAddress(to) }),
  remove: (path) => deleteAsync(toAddress(path)),
  download: async (url, path) => ({ status: (await downloadAsync(url, toAddress(path))).status }),
};
