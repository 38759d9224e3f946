/** The part of a Sentry event that our own code reads. */
export interface CrashEvent {
  exception?: { values?: { type?: string }[] };
}
export interface CrashHint {
  attachments?: { filename: string }[];
}

export interface CrashReportSettings {
  dsn: string;
  release: string;
  ignoreErrors: string[];
  tracesSampleRate: number;
  tags: Record<string, string | null>;
  /** Returns the event to send, or null to drop it. It may also remove attachments. */
  beforeSend: <Event extends CrashEvent>(event: Event, hint: CrashHint) => Event | null;
}

export interface CrashReports {
  start: (settings: CrashReportSettings) => void;
  capture: (error: unknown) => void;
}
