/** On a phone, Enter begins a new line. */
export const sendByKey = (_send: () => void) => ({});
