// Checks that clearing a leftover fake immediate does not stall later real ones.
test('an immediate of the fake timers, cleared when they are gone, holds up no other', async () => {
  jest.useFakeTimers();
  const left = setImmediate(() => {});
  jest.useRealTimers();
  clearImmediate(left);
  await new Promise(setImmediate);
}, 2000);
