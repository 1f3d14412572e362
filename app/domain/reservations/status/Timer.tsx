import { secondsInMinute } from 'date-fns/constants';
import { Text } from 'korvane';
import { useEffect, useState } from 'react';
import { readSql } from '@/components/utils/time/readTime';

const secondsTo = (time: string) => (readSql(time) - Date.now()) / 1000;

/** "12:05". After its target it goes on from 59:59, until the booking is loaded again. */
function formatLeft(seconds: number) {
  const [minutes, rest] = [Math.floor(seconds / secondsInMinute), Math.trunc(seconds % secondsInMinute)];
  const wrap = (value: number) => (value < 0 ? value + secondsInMinute : value);
  return `${wrap(minutes)}:${String(wrap(rest)).padStart(2, '0')}`;
}

type Props = {
  /** yyyy-MM-dd HH:mm:ss in UTC */
  time: string;
  label: string;
  color: string;
};

/** Counts down to a time, by the second. */
export function Timer({ time, label, color }: Props) {
  const [seconds, setSeconds] = useState(() => secondsTo(time));

  useEffect(() => {
    setSeconds(secondsTo(time));
    const timer = setInterval(() => setSeconds(secondsTo(time)), 1000);
    return () => clearInterval(timer);
  }, [time]);

  return (
    <Text preset="caption" weight="bold" style={{ color, textTransform: 'uppercase' }}>
      {label} {formatLeft(seconds)}
    </Text>
  );
}
