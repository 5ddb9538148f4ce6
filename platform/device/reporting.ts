/** Settings that the team changes without a new build. */
export interface RemoteConfiguration {
  setDefaults(settings: Record<string, string>): Promise<void>;
  fetchAndActivate(): Promise<void>;
  /** The defaults, with the fetched values laid over them. */
  getAll(): Record<string, string>;
}

export interface CrashReporter {
  log(line: string): void;
  recordError(error: Error): void;
  setUserId(id: string): void;
  /** Goes out with every report from then on. */
  setAttribute(name: string, value: string): void;
}

/** Counts which screens guests look at. */
export interface ScreenViews {
  logScreenView(name: string): void;
}

export interface BugReporterOptions {
  shakeToTrigger: boolean;
  screenshotToTrigger?: boolean;
  notificationBarTrigger?: boolean;
  reportPrioritySelector: boolean;
  monitorNetwork: boolean;
  defaultBugPriority: "low";
  videoEnabled: boolean;
}

/** Lets testers report a fault with a video of what led to it. */
export interface BugReporter {
  setAppVersion(version: string): void;
  launch(token: string, options: BugReporterOptions): Promise<void>;
}

/** Records how guests move through the screens. */
export interface SessionReplay {
  initialize(subscription: string, key: string): void;
}

interface UpdateProgress {
  receivedBytes: number;
  totalBytes: number;
}

/** Brings new code to an installed app, past the app stores. */
export interface UpdateService {
  /** Fetches what the key stands for, and starts the app anew with it. */
  fetch(deploymentKey: string, onProgress: (progress: UpdateProgress) => void): Promise<void>;
}

/** Lets the system wake the app now and then. */
export interface BackgroundFetch {
  /** The interval is in minutes; the system may take longer. */
  configure(interval: number, task: () => Promise<void>): Promise<string>;
}
