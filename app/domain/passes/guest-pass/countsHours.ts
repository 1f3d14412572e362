const UNCOUNTED = -1;

/** Some passes have no hour count: nothing is to be said of their hours. */
export const countsHours = (hoursLeft: number | null | undefined) => hoursLeft !== UNCOUNTED;
