/** The system presses a link by itself. */
export const linkKeyProps: object = {};
