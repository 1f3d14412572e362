import { AccessibilityInfo } from 'react-native';

let publish: ((reduced: boolean) => void) | undefined;

// The app begins to listen once, in whichever test first draws something that moves.
jest.mocked(AccessibilityInfo.addEventListener).mockImplementation(((name: string, listener: never) => {
  if (name === 'reduceMotionChanged') publish = listener;
  return { remove() {} };
}) as never);

/** As the person does in the phone's settings. */
export const setReducedMotion = (reduced: boolean) => publish?.(reduced);
