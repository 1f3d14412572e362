import { createContext } from 'react';

/** Where a panel lies in its form. */
export type PanelFrame = { y: number; height: number };

/** The form's own way to scroll a panel into sight. */
export const RevealPanelContext = createContext<(frame: PanelFrame) => void>(() => {});
