import type { ReactNode } from 'react';

/** A browser knows by itself that nothing behind a modal dialog is to be read. */
export const BehindSheets = ({ children }: { children: ReactNode }) => children;
