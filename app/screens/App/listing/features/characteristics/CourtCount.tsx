import pluralize from 'pluralize';
import { Characteristic } from './Characteristic';

/** The last icon stands for this many and more. */
const MOST_DRAWN = 5;

export function CourtCount({ courtCount }: { courtCount?: number | string | null }) {
  // Some listings hold it as text.
  const count = Math.trunc(Number(courtCount));
  if (!count) return null;
  return (
    <Characteristic
      icon={`SpaceCount-${Math.min(MOST_DRAWN, count)}`}
      text={pluralize('court', count, true)}
    />
  );
}
