/** Settings that can be changed without a new build. */
export interface RemoteConfiguration {
  setDefaults(settings: Record<string, string>): Promise<void>;
  fetchAndActivate(): Promise<void>;
  /** The defaults, overridden by the fetched values. */
  getAll(): Record<string, string>;
}

export interface CrashReporter {
  log(line: string): void;
  recordError(error: Error): void;
  setUserId(id: string): void;
  /** Adds an attribute to all later reports. */
  setAttribute(name: string, value: string): void;
}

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

/** Lets testers report bugs. */
export interface BugReporter {
  setAppVersion(version: string): void;
  launch(token: string, options: BugReporterOptions): Promise<void>;
}

export interface SessionReplay {
  initialize(subscription: string, key: string): void;
}

interface UpdateProgress {
  receivedBytes: number;
  totalBytes: number;
}

/** Updates the app's code without the app stores. */
export interface UpdateService {
  fetch(deploymentKey: string, onProgress: (progress: UpdateProgress) => void): Promise<void>;
}

/** Runs a task in the background at intervals. */
export interface BackgroundFetch {
  /** The interval is in minutes, and the system may take longer. */
  configure(interval: number, task: () => Promise<void>): Promise<string>;
}
