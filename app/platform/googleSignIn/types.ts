type GoogleAccount = { token: string; firstName: string | null; lastName: string | null };

export type GoogleSignIn = {
  /** Needs no key: Google knows the app by its package name and signature. */
  configure(): void;
  /** Resolves to nothing when the user backs out. */
  signIn(): Promise<GoogleAccount | undefined>;
};
