/** From now on time stands still until it is moved. Whatever still waited for a moment is forgotten. */
export const setClock = (now: number | Date) =>
  jest.useFakeTimers({
    now,
    doNotFake: ['clearImmediate', 'hrtime', 'nextTick', 'performance', 'queueMicrotask', 'setImmediate'],
  });
