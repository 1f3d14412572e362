/**
 * Types for logging in with Facebook and reading its graph. A login takes permission names and
 * gives a `LoginResult`, whose `grantedPermissions` may be left out, and a graph read is handed
 * its access token in the request.
 */
export type LoginBehavior = 'native_with_fallback' | 'native_only' | 'web_only' | 'browser';

export type LoginResult = { isCancelled: boolean; grantedPermissions?: string[] };

type GraphRequest = { node: string; version: string; fields: string[]; accessToken: string };

export type Facebook = {
  setGraphApiVersion(version: string): void;
  setAdvertiserTrackingEnabled(enabled: boolean): void;
  logIn(permissions: string[]): Promise<LoginResult>;
  logOut(): void;
  getLoginBehavior(): Promise<LoginBehavior>;
  /** Lasts until the app ends. */
  setLoginBehavior(behavior: LoginBehavior): void;
  /** Of the last login, until `logOut`. */
  getAccessToken(): Promise<string | undefined>;
  readGraph(request: GraphRequest): Promise<Record<string, unknown> | undefined>;
};
