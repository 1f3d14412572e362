export type BackButton = {
  /**
   * The newest listener hears a press first; one that answers true ends it.
   * Returns the function that removes the listener.
   */
  onPress(listener: () => boolean): () => void;
};
