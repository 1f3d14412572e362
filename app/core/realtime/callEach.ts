/** Calls the functions in order; one that throws does not keep the others from running. */
export function callEach<Args extends unknown[]>(
  functions: Iterable<(...args: Args) => void>,
  ...args: Args
) {
  for (const call of [...functions]) {
    try {
      call(...args);
    } catch {}
  }
}
