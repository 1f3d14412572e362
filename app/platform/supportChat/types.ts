export type SupportChat = {
  needsChannelKey: boolean;
  initialize(settings: { channelKey: string }): Promise<void>;
  openMessagingView(): Promise<void>;
};
