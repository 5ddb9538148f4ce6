import { action, observable } from "mobx";
import type { HttpMetric, PerformanceMonitor } from "../device/performance";

const room = 500;

/** One call to the services, without what it carries: that may be secret. */
export interface LoggedRequest {
  url: string;
  method: string;
  startedAt: Date;
  /** In milliseconds; absent while no answer has come. */
  duration?: number;
  /** Absent also when there was no answer. */
  status?: number;
}

/** The latest calls to the services, for the developer settings: the newest first. */
class RequestLog implements Pick<PerformanceMonitor, "createHttpMetric"> {
  readonly requests = observable.array<LoggedRequest>();

  createHttpMetric(url: string, method: string): HttpMetric {
    let entry: LoggedRequest;
    return {
      start: action(async () => {
        this.requests.unshift({ url, method: method.toUpperCase(), startedAt: new Date() });
        entry = this.requests[0];
        if (this.requests.length > room) this.requests.pop();
      }),
      setResponse: action((status) => {
        entry.status = status;
      }),
      stop: action(async () => {
        entry.duration = Date.now() - entry.startedAt.getTime();
      }),
    };
  }
}

export const requestLog = new RequestLog();

/** Measures for both: the service that watches the app's speed, and the log. */
export const measureForBoth = (
  monitor: Pick<PerformanceMonitor, "createHttpMetric">,
  log: RequestLog,
): Pick<PerformanceMonitor, "createHttpMetric"> => ({
  createHttpMetric(url, method) {
    const metrics = [log.createHttpMetric(url, method), monitor.createHttpMetric(url, method)];
    return {
      start: async () => void (await Promise.all(metrics.map((metric) => metric.start()))),
      setResponse: (...response) => {
        for (const metric of metrics) metric.setResponse(...response);
      },
      stop: async () => void (await Promise.all(metrics.map((metric) => metric.stop()))),
    };
  },
});
