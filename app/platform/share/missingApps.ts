/** What a person reads on a phone without the app that is asked for. */
export const NO_TEXT_APP = 'This phone has no app for text messages.';
export const NO_INSTAGRAM = "Instagram isn't installed on this phone.";
export const NO_FACEBOOK = "Facebook isn't installed on this phone.";
