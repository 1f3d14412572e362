import {
  getAndroidId,
  getInstallationTimeAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { getLocales } from 'expo-localization';
import type { Device } from './types';

export const device: Device = {
  appVersion: () => nativeApplicationVersion ?? '',
  buildNumber: () => nativeBuildVersion ?? '',
  country: () => getLocales()[0].regionCode ?? undefined,
  uniqueId: async () => getAndroidId(),
  firstInstallTime: () => getInstallationTimeAsync(),
  randomUuid: () => randomUUID(),
  // Reached through `adb reverse tcp:4700 tcp:4700`.
  sandboxOrigin: () => 'http://localhost:4700',
};
