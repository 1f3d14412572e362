const { transform, transformIgnorePatterns } = require('jest-expo/android/jest-preset');
const testFolders = require('./testing/suites/testFolders.json');

const SCRIPTS = '\\.[jt]sx?$';

// Builds and Metro's cache: thousands of files that no test needs.
const shared = { modulePathIgnorePatterns: ['<rootDir>/.cache/(?!suites)'] };

const unitTestsOf = (project) =>
  process.env.JOINED_TESTS
    ? [`<rootDir>/.cache/suites/${project}/*.js`]
    : testFolders[project].map((folder) => `<rootDir>/${folder}/**/*.test.{ts,tsx}`);

const onNode = {
  ...shared,
  testEnvironment: 'node',
  transform: { '\\.ts$': ['babel-jest', { caller: { name: 'metro', platform: 'web', isServer: true } }] },
};

module.exports = {
  // A first render also compiles the modules that it needs, in CI with two bundlers running beside it.
  testTimeout: 180_000,
  projects: [
    {
      ...shared,
      displayName: 'app',
      preset: 'jest-expo/android',
      testMatch: unitTestsOf('app'),
      resolver: 'react-native-worklets/jest/resolver.js',
      globalSetup: '<rootDir>/testing/suites/compileAhead.ts',
      setupFiles: ['react-native-gesture-handler/jestSetup'],
      setupFilesAfterEnv: ['<rootDir>/testing/setup.ts'],
      // For the phone's engine and with the React Compiler, as in the app: code may rely on the values that it
      // keeps stable.
      transform: {
        [SCRIPTS]: [
          'babel-jest',
          { caller: { ...transform[SCRIPTS][1].caller, engine: 'hermes', supportsReactCompiler: true } },
        ],
      },
      moduleNameMapper: {
        '\\.svg$': '<rootDir>/testing/Drawing.tsx',
        '^expo-video$': '<rootDir>/testing/video.tsx',
        '^@/platform/maps$': '<rootDir>/testing/maps.tsx',
        // Tests run against our own layers, never against a vendor's kit.
        '^@/platform/(\\w+)$': [
          '<rootDir>/app/platform/$1/index.ts',
          '<rootDir>/app/platform/$1/index.tsx',
          '<rootDir>/app/platform/$1.ts',
        ],
        // Its sources, as on the phone: the prebuilt worklets would each capture all of React Native.
        '^@gorhom/bottom-sheet$': '<rootDir>/node_modules/@gorhom/bottom-sheet/src',
        '^@/(.*)$': '<rootDir>/app/$1',
        '^korvane$': '<rootDir>/korvane/index.ts',
        '^korvane/(.*)$': '<rootDir>/korvane/$1',
        '^@testing/(.*)$': '<rootDir>/testing/$1',
      },
      transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
        pattern.replace('(?!(', '(?!(@gorhom|@shopify|'),
      ),
    },
    {
      ...onNode,
      displayName: 'sandbox',
      testMatch: unitTestsOf('sandbox'),
      globalSetup: '<rootDir>/testing/suites/compileAhead.ts',
    },
    {
      ...onNode,
      displayName: 'journeys',
      testMatch: ['<rootDir>/journeys/**/*.test.ts'],
      testEnvironment: '<rootDir>/journeys/support/JourneyEnvironment.ts',
      globalSetup: '<rootDir>/journeys/support/globalSetup.ts',
      globalTeardown: '<rootDir>/journeys/support/globalTeardown.ts',
      setupFilesAfterEnv: ['<rootDir>/journeys/support/setup.ts'],
    },
  ],
};
