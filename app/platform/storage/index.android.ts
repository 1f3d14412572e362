/*
 * Hands each call straight to AsyncStorage, so keys go in without a prefix and failures reach the
 * caller.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Storage } from './types';

export const storage: Storage = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
  getAllKeys: () => AsyncStorage.getAllKeys(),
};
