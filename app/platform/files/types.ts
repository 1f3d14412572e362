/** Paths are absolute and without a scheme; an address is one with "file://" in front, or any other. */
export type Files = {
  /** Without a slash at the end. The phone may empty it whenever it needs room. */
  cachesFolder: string;
  exists(path: string): Promise<boolean>;
  /** Writes the decoded bytes in place of what is there. */
  writeBase64(path: string, base64: string): Promise<void>;
  /** For a picture that is packaged with the app, ask `packagedAddress` first. */
  readBase64(address: string): Promise<string>;
  copy(from: string, to: string): Promise<void>;
  /** Rejects where there is no such file. */
  remove(path: string): Promise<void>;
  /** Gives the HTTP status, where there was one. */
  download(url: string, path: string): Promise<{ status?: number }>;
};
