export type FilmProps = {
  paused: boolean;
  /** There is a picture to show. Never called for a film that fails to load. */
  onReady(): void;
};
