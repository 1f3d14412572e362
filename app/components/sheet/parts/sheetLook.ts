export const sheetCorners = { borderTopLeftRadius: 15, borderTopRightRadius: 15 } as const;

/** The side inset of the wave above a modal sheet. */
export const waveHorizontalMargin = 10;
