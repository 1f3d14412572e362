import { createContext } from 'react';

/** Whether the screen is in sight that a navigation of its own lies in. Screens in there could not tell otherwise. */
export const OuterFocusContext = createContext(true);
