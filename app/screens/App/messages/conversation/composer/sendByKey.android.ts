/** The key begins a new line here. */
export const sendByKey = (_send: () => void) => ({});
