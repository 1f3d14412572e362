import { millisecondsInMinute } from 'date-fns/constants';
import { useEffect, useState } from 'react';

/** The time to the minute, for a screen that may stay open for long. */
export function useNow() {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), millisecondsInMinute);
    return () => clearInterval(timer);
  }, []);
  return now;
}
