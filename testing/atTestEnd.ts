const endings: (() => unknown)[] = [];

/** For helpers: test files that run together share them, so an `afterEach` of theirs would serve only the first. */
export const atTestEnd = (end: () => unknown) => endings.push(end);

/** All of them, also when one complains. */
export const endTest = () => Promise.all(endings.map(async (end) => end()));
