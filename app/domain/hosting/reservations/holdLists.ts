let held: Promise<void> | undefined;

/**
 * A sheet that a card has opened goes with that card. Until it is closed, the lists of a host's bookings therefore show
 * nothing newer. Returns the function that lets them go on.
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
