import { useEffect, useState } from 'react';
import { network } from '@/platform/network';

/** Whether the device itself has no way to the internet, for as long as the caller is drawn. */
export function useIsOffline() {
  const [isOffline, setIsOffline] = useState(false);
  useEffect(() => {
    let isCurrent = true;
    const check = async () => {
      const ways = await Promise.all([network.isOnline(), network.reachesInternet()]);
      if (isCurrent) setIsOffline(!ways.includes(true));
    };
    void check();
    const unsubscribe = network.onChange(check);
    return () => {
      isCurrent = false;
      unsubscribe();
    };
  }, []);
  return isOffline;
}
