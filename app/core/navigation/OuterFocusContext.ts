import { createContext } from 'react';

/** Whether the screen around an independent navigator is in sight, which the screens inside could not tell otherwise. */
export const OuterFocusContext = createContext(true);
