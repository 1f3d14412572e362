export type Gallery = {
  /** Adds a copy of a picture's file, given by its path. False where the person does not allow it. */
  save(path: string): Promise<boolean>;
};
