type UploadRequest = {
  address: string;
  headers: Record<string, string>;
  /** `uri` is a local address, as the picker gives it. Goes as the form's part "file", before the `fields`. */
  file: { uri: string; name: string; type: string };
  fields?: Record<string, string>;
  signal?: AbortSignal;
  /** Gives up after so many milliseconds without progress. A browser tells of none, and counts from the start. */
  patience?: number;
};

export type UploadAnswer = { status: number; statusText: string; body: string };

/** Posts a local file as a multipart form. Rejects only where there is no answer. */
export type Upload = (request: UploadRequest) => Promise<UploadAnswer>;
