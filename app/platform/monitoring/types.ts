export type Attributes = Record<string, unknown>;

export type LogLevel = 'info' | 'warn' | 'error';

type MonitoringUser = { id: string; name: string; email: string };

export type MonitoringSettings = {
  clientToken: string;
  applicationId: string;
  environment: 'production' | 'staging';
  /** Per cent of the sessions that are recorded. */
  sessionSampleRate: number;
  /** Requests to these hosts carry trace headers. */
  firstPartyHosts: string[];
  /** Returns the error to send, or null to drop it. */
  errorEventMapper<Event extends { message: string }>(event: Event): Event | null;
};

/** What a navigation container tells about the screen on show. */
type ViewSource = {
  getCurrentRoute(): { key: string; name: string } | undefined;
  addListener(event: 'state', listener: () => void): () => void;
};

/** Remote logs and real-user monitoring. Every call is harmless before or without `initialize`. */
export type Monitoring = {
  initialize(settings: MonitoringSettings): Promise<void>;
  /** Added to everything that is sent from now on. */
  addAttributes(attributes: Attributes): Promise<void>;
  setUser(user: MonitoringUser): void;
  clearUser(): void;
  log(level: LogLevel, message: string, attributes?: Attributes): void;
  /** An error entry in the log. */
  reportError(report: { message: string; kind: string; stack: string }): void;
  /** An error in the user's session. */
  trackError(error: Error, source: string, attributes?: Attributes): void;
  trackAction(name: string, attributes?: Attributes): Promise<void>;
  /** Every route that a ready container shows becomes a view, until the next container is given. */
  trackViews(container: ViewSource | { current: ViewSource | null }): void;
};
