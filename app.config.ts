/*
 * A static, typed Expo config for Android and web that reads nothing from the environment.
 */
import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'LagunexMobile',
  slug: 'LagunexMobile',
  version: '2.132.5',
  platforms: ['android', 'web'],
  android: { package: 'com.lagunex.android' },
  web: { output: 'single' },
  experiments: { reactCompiler: true },
};

export default config;
