export type FirewallTokenEvent = { token?: string; error?: string };

/** The provider of the token that the server's firewall asks for. It sends the token by itself. */
export type Firewall = {
  onTokenReady(listener: (event: FirewallTokenEvent) => void): void;
  refreshToken(): Promise<void>;
};
