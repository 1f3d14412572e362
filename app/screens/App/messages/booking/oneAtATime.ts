/**
 * Runs a request once at a time. What is asked for meanwhile is answered by one more run, which starts after it and
 * so knows what the first may have missed.
 */
export function oneAtATime(run: () => Promise<void>): () => Promise<void> {
  let current = Promise.resolve();
  let next: Promise<void> | undefined;
  return () => {
    next ??= current.then(() => {
      next = undefined;
      current = run();
      return current;
    });
    return next;
  };
}
