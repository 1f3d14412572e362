import type { Role } from 'react-native';

/** The system moves the focus and presses by itself. */
export function getChoiceKeyProps(_role: Role): object | undefined {
  return undefined;
}
