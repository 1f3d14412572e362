/** A blue shield with a white border, 16 by 18, for the corner of an avatar. */
export const verifiedMark: number = require('@/assets/images/verified-white-border.png');
