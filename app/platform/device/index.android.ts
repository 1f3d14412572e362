/*
 * Answers questions about the device from Expo's modules and React Native, and turns a null
 * version into an empty text and a null region into undefined. The time zone is left to
 * `timeZone`, which starts listening to the app's state as soon as it is loaded.
 */
import {
  getAndroidId,
  getInstallationTimeAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { getLocales } from 'expo-localization';
import { Linking, Platform } from 'react-native';
import { getTimeZone, onTimeZoneChange } from './timeZone';
import type { Device } from './types';

export const device: Device = {
  appVersion: () => nativeApplicationVersion ?? '',
  buildNumber: () => nativeBuildVersion ?? '',
  // Expo's list has at least one locale and starts with the preferred one.
  country: () => getLocales()[0].regionCode ?? undefined,
  brand: () => (Platform.OS === 'android' ? Platform.constants.Brand : ''),
  language: () => getLocales()[0].languageTag,
  timeZone: getTimeZone,
  onTimeZoneChange,
  uniqueId: async () => getAndroidId(),
  firstInstallTime: () => getInstallationTimeAsync(),
  randomUuid: () => randomUUID(),
  openAppSettings: () => Linking.openSettings(),
  // Reached through `adb reverse tcp:4700 tcp:4700`.
  sandboxOrigin: () => 'http://localhost:4700',
};
