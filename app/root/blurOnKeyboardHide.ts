/** Not needed in a browser, which brings the keyboard back at a tap. */
export const blurOnKeyboardHide = () => () => {};
