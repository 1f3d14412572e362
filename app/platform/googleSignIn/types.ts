export type GoogleSignIn = {
  /** Needs no key: Google knows the app by its package name and signature. */
  configure(): void;
};
