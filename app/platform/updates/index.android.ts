import AsyncStorage from '@react-native-async-storage/async-storage';
import Constants from 'expo-constants';
import { isEmbeddedLaunch, isEnabled, runtimeVersion, updateId } from 'expo-updates';
import type { RunningUpdate, Updates } from './types';

const LAST_RUN_UPDATE_KEY = 'last-run-update';

async function readRunningUpdate(): Promise<RunningUpdate | null> {
  if (!isEnabled || isEmbeddedLaunch || !updateId) return null;

  const isFirstRun = (await AsyncStorage.getItem(LAST_RUN_UPDATE_KEY)) !== updateId;
  if (isFirstRun) await AsyncStorage.setItem(LAST_RUN_UPDATE_KEY, updateId);

  return {
    label: updateId,
    appVersion: runtimeVersion ?? '',
    description: Constants.expoConfig?.extra?.updateDescription ?? '',
    isFirstRun,
  };
}

// Read once, so that a first run stays one for every caller.
let running: Promise<RunningUpdate | null> | undefined;

export const updates: Updates = {
  runningUpdate() {
    running ??= readRunningUpdate();
    return running;
  },
};
