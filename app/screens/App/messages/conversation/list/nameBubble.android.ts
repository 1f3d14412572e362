/** The phone's reader goes from the newest message upwards, and meets the line with the name last. */
export const nameBubble = (writer: string, text: string) => ({ 'aria-label': `${writer}: ${text}` });
