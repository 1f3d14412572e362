import { millisecondsInSecond, secondsInHour, secondsInMinute } from 'date-fns/constants';
import { useEffect, useState } from 'react';

/** The time left until then, "25:10:00", by the second. It stays at "00:00:00". */
export function useCountdown(target: Date | number): string {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), millisecondsInSecond);
    return () => clearInterval(timer);
  }, []);

  return formatLeft(Number(target) - now);
}

function formatLeft(milliseconds: number) {
  const seconds = Math.floor(Math.max(0, milliseconds) / millisecondsInSecond);
  // All the hours, also those beyond a day.
  const parts = [
    seconds / secondsInHour,
    (seconds % secondsInHour) / secondsInMinute,
    seconds % secondsInMinute,
  ];
  return parts.map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
}
