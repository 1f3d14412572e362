/** A browser's reader would say the text of a named bubble twice. */
export const nameBubble = (_writer: string, _text: string): object => ({});
