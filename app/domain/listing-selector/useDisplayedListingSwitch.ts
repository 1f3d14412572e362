import { useState } from 'react';

type Switch = {
  /** What the screen goes on showing meanwhile. */
  from?: string;
  to: string;
  /** The new listing has been selected, and is loading. */
  hasArrived: boolean;
};

/** Keeps a screen on its listing until the next one is there to be shown. */
export function useDisplayedListingSwitch(selectedListingId?: string) {
  const [running, setRunning] = useState<Switch>();

  if (running) {
    const isArriving = running.to === selectedListingId;
    // A link has led on to yet another one, say, or the listing has gone. Nothing would end the switch any more.
    if (!selectedListingId || (running.hasArrived && !isArriving)) setRunning(undefined);
    else if (isArriving && !running.hasArrived) setRunning({ ...running, hasArrived: true });
  }

  return {
    isListingSwitching: !!running,
    displayedListingId: running ? running.from : selectedListingId,
    selectorListingId: running ? running.to : selectedListingId,
    beginListingSwitch: (to: string) =>
      setRunning((former) => ({ from: former ? former.from : selectedListingId, to, hasArrived: false })),
    /** Passes over a listing that the host no longer waits for. */
    completeListingSwitch: (listingId: string) =>
      setRunning((latest) => (latest?.to === listingId ? undefined : latest)),
    /** The screen shows what is selected then. */
    cancelListingSwitch: () => setRunning(undefined),
  };
}
