import type { ComponentProps } from 'react';
import { KeyboardAvoider } from './KeyboardAvoider';

/** Ends where the window does, and lifts what stands at its bottom together with the keyboard. */
export const KeyboardFollower = (props: Omit<ComponentProps<typeof KeyboardAvoider>, 'enabled'>) => (
  <KeyboardAvoider enabled {...props} />
);
