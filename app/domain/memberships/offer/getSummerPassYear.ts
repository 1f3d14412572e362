const OCTOBER = 9;

/** The year of the summer whose Zerazi Ziro is on sale now. A summer lasts until the end of September. */
export const getSummerPassYear = (now = new Date()) => now.getFullYear() + (now.getMonth() < OCTOBER ? 0 : 1);
