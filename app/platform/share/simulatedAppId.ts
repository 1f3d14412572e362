/** The browser's make-believe Instagram needs an app that it knows, too. */
export const SIMULATED_APP_ID = 'simulated';
