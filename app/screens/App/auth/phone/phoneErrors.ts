/**
 * Holds the messages shown when a phone request fails or its answer is lost.
 */
export const SENDING_FAILED = 'There was an error sending a code to verify your number';
export const CODE_LOST = 'We lost the connection, and this code may be used up. Tap Resend for a new one.';
export const VERIFYING_FAILED = 'There was an error verifying your number';
