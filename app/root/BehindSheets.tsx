import type { ReactNode } from 'react';

/** A browser's screen reader stays out of what lies behind a modal dialog by itself. */
export const BehindSheets = ({ children }: { children: ReactNode }) => children;
