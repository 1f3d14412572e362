import { type ComponentType, useState } from 'react';
import { useIsInFront } from './useIsInFront';

/** Each sheet finds out by itself whether it has something to show. */
export type QueuedSheetProps = {
  /** Once: when the user has closed the sheet, or as soon as it turns out that it will not show. */
  onDismiss(): void;
};

type Props = {
  /** By name, in the order in which they are offered. */
  sheets: Record<string, ComponentType<QueuedSheetProps>>;
};

/** Sheets that come over a screen by themselves, one after another. */
export function SheetQueue({ sheets }: Props) {
  const isInFront = useIsInFront();
  const [queue, setQueue] = useState(() => Object.keys(sheets));
  const [current, setCurrent] = useState<string>();
  // The next one waits until the user is back on the screen.
  if (isInFront && current !== queue[0]) setCurrent(queue[0]);

  const Sheet = current && sheets[current];
  // By its name, so that a sheet that reports twice does not cost the next one its turn.
  return Sheet ? (
    <Sheet onDismiss={() => setQueue((names) => names.filter((name) => name !== current))} />
  ) : null;
}
