/** Starts the app anew, as at a cold start. Rejects when it cannot. */
export type Restart = () => Promise<void>;
