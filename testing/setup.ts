require('react-native-reanimated').setUpTests();

// React Native's status bar keeps its last immediate from one test to the next. Node, given one of the fake
// timers', miscounts its own from then on, and the run hangs for want of a later one.
const { clearImmediate } = globalThis;
globalThis.clearImmediate = (immediate) => {
  if (immediate && typeof immediate === 'object' && '_onImmediate' in immediate) clearImmediate(immediate);
};

// React Native's preset keeps a record of each call, and React looks at the clock for every component it draws.
performance.now = Date.now;

// React and the worklets note a stack for each element and each animation, and Jest raises it to a hundred calls.
Error.stackTraceLimit = 10;

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));

// A toast slides in for longer than most tests last, and each frame would be a warning.
jest.mock('react-native-toast-message/lib/src/utils/animationConfig', () => ({
  resolveAnimationConfig: () => ({ type: 'timing', duration: 0 }),
}));

// On a busy machine one step of a test can take longer than a toast stays.
jest.mock('@/components/toast/useAutoHide', () => ({ useAutoHide: () => () => {} }));

// A test that moves the clock must know by how much.
jest.mock('@/core/graphql/links/pauseBeforeRetry', () => ({ pauseBeforeRetry: () => 100 }));

// Nothing has a size here, and a list without one draws no rows.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const box = (height: number) => () => ({ x: 0, y: 0, width: 390, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(800),
    measureFirstChildLayout: box(800),
    measureItemLayout: box(400),
  };
});

// The library would wait a moment before it takes a test's screen away, in which late answers still change it.
process.env.RNTL_SKIP_AUTO_CLEANUP = 'true';
const { cleanupAsync, configure } = require('@testing-library/react-native');
afterEach(cleanupAsync);
afterEach(require('./atTestEnd').endTest);

// A mock keeps what it was called on: for a component's, all of the screen and the marketplace behind it.
beforeEach(() => void jest.clearAllMocks());

// A second is too little for a first render on a busy machine, and ten are too few on a very busy one.
configure({ asyncUtilTimeout: 30_000 });

const LIBRARY_WARNINGS = [
  // The sheet library says so of each scroll view, since none has a native side here.
  'scrollable node handle id',
  // So does the one that drags photos into order.
  'animatedRef is not initialized in useScrollOffset',
  // It holds its list at the top while it opens.
  'scrollTo() is not supported with Jest',
  // Routes take callbacks, and their state is never stored.
  'Non-serializable values were found in the navigation state',
  // The change of a booking begins with a step of its own name.
  'Found screens with the same name nested',
  // The stack that runs inside a sheet still looks for it.
  'InteractionManager has been deprecated',
];
const { warn } = console;
console.warn = (...words) => {
  if (!LIBRARY_WARNINGS.some((known) => `${words[0]}`.includes(known))) warn(...words);
};
