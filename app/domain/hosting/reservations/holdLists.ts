let held: Promise<void> | undefined;

/**
 * A sheet goes with the card that has opened it, and the card with the first news that its request is answered. So
 * while such a sheet is there, the lists of a host's bookings show nothing newer. Returns what lets them go on.
 */
export function holdLists(): () => void {
  let release = () => {};
  const hold = new Promise<void>((resolve) => {
    release = resolve;
  });
  held = hold;
  return () => {
    if (held === hold) held = undefined;
    release();
  };
}

export const whenListsMayChange = (): Promise<void> | undefined => held;
