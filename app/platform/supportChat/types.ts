export type SupportChat = {
  needsChannelKey: boolean;
  initialize(settings: { channelKey: string }): Promise<void>;
  openMessagingView(): Promise<void>;
  /** Ends the conversation: the next one to open the chat begins with an empty one. Needs `initialize`. */
  logout(): Promise<void>;
};
