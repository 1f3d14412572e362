import { storage } from '@/platform/storage';

/** Libraries are slow to load, and hold nothing of the app. */
const libraries: Record<string, () => unknown> = {
  '@apollo/client': () => require('@apollo/client'),
  '@apollo/client/link/batch-http': () => require('@apollo/client/link/batch-http'),
  '@apollo/client/react': () => require('@apollo/client/react'),
  '@gorhom/bottom-sheet': () => require('@gorhom/bottom-sheet'),
  '@gorhom/portal': () => require('@gorhom/portal'),
  '@testing-library/react-native': () => require('@testing-library/react-native'),
  graphql: () => require('graphql'),
  korvane: () => require('korvane'),
  react: () => require('react'),
  'react-native': () => require('react-native'),
  'react-native-gesture-handler': () => require('react-native-gesture-handler'),
  'react-native-reanimated': () => require('react-native-reanimated'),
  'react-native-svg': () => require('react-native-svg'),
};
const device = { storage };

/** A new run of the app, which only the device's storage outlives. `load` requires that run's modules. */
export function restartApp<Loaded>(load: () => Loaded): Loaded {
  const kept = Object.entries(libraries).map(([name, find]) => [name, find()] as const);
  jest.resetModules();
  for (const [name, library] of kept) jest.doMock(name, () => library);
  jest.doMock('@/platform/storage', () => device);
  return load();
}
