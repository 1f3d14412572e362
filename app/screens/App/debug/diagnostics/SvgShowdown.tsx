import type { ReactNode } from 'react';
import { isProduction } from '@/core/config';

/** In a test build, a long press on the children shows every icon of the app. */
export function SvgShowdown({ children }: { children: ReactNode }) {
  // The bundler can read the first test, and leaves the tools out of a live build.
  if (process.env.EXPO_PUBLIC_LIVE !== 'true' && !isProduction) {
    const { IconsSheet }: typeof import('./IconsSheet') = require('./IconsSheet');
    return <IconsSheet>{children}</IconsSheet>;
  }
  return children;
}
