let last = 0;

/** Puts in order what is learned: an answer tells how things stood when it was asked for, a change how they are now. */
export const nextMoment = () => ++last;
