/** A browser brings its keyboard back at a tap, and tells of no hiding. */
export const blurOnKeyboardHide = () => () => {};
