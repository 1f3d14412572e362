export type Network = {
  /** Whether the device has a network at all; it says nothing of our servers. */
  isOnline(): Promise<boolean>;
  /** Whether that network leads to the internet. Where the device cannot tell yet, it does. */
  reachesInternet(): Promise<boolean>;
  /** Returns the function that ends the subscription. */
  onChange(listener: (online: boolean) => void): () => void;
};
