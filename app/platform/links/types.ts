export type Links = {
  /** The link that opened the app, or a later one. It stays until the person comes back by the icon or a new link. */
  getInitialLink(): Promise<string | null>;
  /** Every link that arrives while the app runs. */
  onLink(listener: (url: string) => void): () => void;
  /** Whether the phone has an app for it. Android answers for the schemes that the manifest's queries name. */
  canOpen(url: string): Promise<boolean>;
  /** Hands an address to the app that the phone has for it. Rejects when there is none. */
  open(url: string): Promise<void>;
};
