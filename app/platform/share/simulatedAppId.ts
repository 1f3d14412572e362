/** The browser's simulated Instagram takes any app id, but needs one. */
export const SIMULATED_APP_ID = 'simulated';
