/** How the sheet ended. Without success, `message` says why. */
export type ShareResult = { success: boolean; message: string };

export type ShareSheet = {
  /** Offers a text to the phone's other apps. Rejects where the sheet cannot be opened. */
  open(message: string): Promise<ShareResult>;
};

/** How the browser's sheet can end. */
export type ShareAnswer = 'shared' | 'dismissed' | 'failed';
