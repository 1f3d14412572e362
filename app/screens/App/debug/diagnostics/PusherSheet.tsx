import type { ReactNode } from 'react';
import { isProduction } from '@/core/config';

/** In a test build, a long press on the children shows the realtime connection and its channels. */
export function PusherSheet({ children }: { children: ReactNode }) {
  // The bundler can read the first test, and leaves the tools out of a live build.
  if (process.env.EXPO_PUBLIC_LIVE !== 'true' && !isProduction) {
    const { ChannelsSheet }: typeof import('./ChannelsSheet') = require('./ChannelsSheet');
    return <ChannelsSheet>{children}</ChannelsSheet>;
  }
  return children;
}
