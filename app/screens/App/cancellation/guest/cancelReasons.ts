// The reasons that lead elsewhere than the others.
export const HOST_ASKED = 'Host asked us to cancel';
export const OTHER_REASON = 'Other';
