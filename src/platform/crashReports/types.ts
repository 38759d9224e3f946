/** What our own rules read of a report. Sentry's record holds more. */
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
  /** Gives the report to send, or null to drop it; it may take attachments away. */
  beforeSend: <Event extends CrashEvent>(event: Event, hint: CrashHint) => Event | null;
}

export interface CrashReports {
  start: (settings: CrashReportSettings) => void;
  capture: (problem: unknown) => void;
}
