/**
 * Android's counterpart to the browser's id, exported under the same name.
 */
export const SIMULATED_APP_ID = '';
