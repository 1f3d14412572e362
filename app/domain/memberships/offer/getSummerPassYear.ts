const OCTOBER = 9;

/** Of the summer that a Zerazi Ziro is for which is on offer now. It lasts until the end of September. */
export const getSummerPassYear = (now = new Date()) => now.getFullYear() + (now.getMonth() < OCTOBER ? 0 : 1);
