export const SENDING_FAILED = 'There was an error sending a code to verify your number';
export const VERIFYING_FAILED = 'There was an error verifying your number';
