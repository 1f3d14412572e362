export type Properties = Record<string, unknown>;

export type AnalyticsClient = {
  screen(name: string, properties?: Properties): Promise<void>;
  track(event: string, properties?: Properties): Promise<void>;
  identify(userId?: string, traits?: Properties): Promise<void>;
  userInfo: { get(): { anonymousId: string } };
};
