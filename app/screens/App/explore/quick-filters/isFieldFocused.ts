/**
 * Only an input element counts; a focused button does not.
 */
export const isFieldFocused = () => document.activeElement instanceof HTMLInputElement;
