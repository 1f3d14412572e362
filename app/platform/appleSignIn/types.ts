type AppleWebRequest = { clientId: string; redirectUri: string; nonce: string; state: string };

/** Apple tells the names and the address only the first time that somebody signs in. */
export type AppleAnswer = {
  identityToken?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
};

/** Both ways ask for the name and the e-mail address, and reject with `SignOnCancelled` when the user backs out. */
export type AppleSignIn = {
  /** Apple's web page, which hands back the request's `state`. Nothing in a build without its keys. */
  signInOnWeb(request: AppleWebRequest): Promise<(AppleAnswer & { state: string }) | undefined>;
  /** The system's own dialog; rejects on a device without one. A `realUserStatus` of 0 means not set. */
  signInWithDialog(): Promise<AppleAnswer & { realUserStatus: number }>;
};
