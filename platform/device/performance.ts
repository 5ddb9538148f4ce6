export interface Trace {
  stop(): Promise<void>;
}

export interface HttpMetric {
  start(): Promise<void>;
  setResponse(status: number | undefined, contentType: string | undefined): void;
  stop(): Promise<void>;
}

export interface PerformanceMonitor {
  enableCollection(): Promise<void>;
  startTrace(name: string): Promise<Trace>;
  createHttpMetric(url: string, method: string): HttpMetric;
}
