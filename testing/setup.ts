require('react-native-reanimated').setUpTests();

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// A toast slides in for longer than most tests last, and each frame would be a warning.
jest.mock('react-native-toast-message/lib/src/utils/animationConfig', () => ({
  resolveAnimationConfig: () => ({ type: 'timing', duration: 0 }),
}));

// A second is too little for a first render on a busy machine.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 10_000 });

// The sheet library says so of each scroll view, since none has a native side here.
const { warn } = console;
console.warn = (...words) => {
  if (!`${words[0]}`.includes('scrollable node handle id')) warn(...words);
};
