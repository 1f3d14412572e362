/**
 * How a share ended. Without success, `message` says why. It is empty where the person just closed the sheet, and
 * where the phone cannot tell: many an app takes what it is given and says nothing.
 */
export type ShareResult = { success: boolean; message: string };

export type ShareContent = {
  message?: string;
  /** A web address, a `data:` address, or a file of the caches folder. */
  url?: string;
  /** The file's MIME type. */
  type?: string;
  /** Closing the sheet then rejects. */
  failOnCancel?: boolean;
};

export type ShareSheet = {
  /** Offers it to the phone's other apps. Rejects where the sheet cannot be opened. */
  open(content: ShareContent): Promise<ShareResult>;
};

export type TextMessage = {
  /** Numbers, separated as the phone wants it; empty for none. */
  recipient: string;
  message: string;
  /** A picture that goes along, with its type and name. */
  url?: string;
  type?: string;
  filename?: string;
};

type Story = {
  /** What Instagram knows the app by. */
  appId: string;
  attributionURL: string;
  /** A picture of the caches folder, as a `file://` address. */
  backgroundImage: string;
};

type FacebookPost = { message: string; title?: string; subject?: string };

type InstagramPost = {
  message: string;
  /** A picture of the caches folder, as a `file://` address. */
  url: string;
  /** The picture's MIME type. */
  type: string;
};

/**
 * Straight to one other app. A phone without that app answers without success, and says so. Any other answers with
 * success once the app is open, and never learns whether something was sent.
 */
export type ShareTargets = {
  textMessage(message: TextMessage): Promise<ShareResult>;
  instagramStories(story: Story): Promise<ShareResult>;
  facebook(post: FacebookPost): Promise<ShareResult>;
  instagram(post: InstagramPost): Promise<ShareResult>;
};

/** How the browser's sheets can end. */
export type ShareAnswer = 'shared' | 'dismissed' | 'failed';
