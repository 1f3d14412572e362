import { useEffect } from 'react';
import { pusherConnection } from './pusherConnection';

/** Runs the connection keeper for as long as the caller, the app's root, is mounted. */
export function usePusherConnection() {
  useEffect(() => {
    pusherConnection.start();
    return () => pusherConnection.stop();
  }, []);
}
