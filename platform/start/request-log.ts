import { action, observable } from "mobx";
import type { HttpMetric, PerformanceMonitor } from "../device/performance";

const maxRequests = 500;

/** A logged request, without headers and body, which may be secret. */
export interface LoggedRequest {
  url: string;
  method: string;
  startedAt: Date;
  /** In milliseconds; undefined while the request is pending. */
  duration?: number;
  /** Undefined while the request is pending, or if it got no response. */
  status?: number;
}

/** The latest requests, newest first, for the developer settings. */
class RequestLog implements Pick<PerformanceMonitor, "createHttpMetric"> {
  readonly requests = observable.array<LoggedRequest>();

  createHttpMetric(url: string, method: string): HttpMetric {
    let entry: LoggedRequest;
    return {
      start: action(async () => {
        this.requests.unshift({ url, method: method.toUpperCase(), startedAt: new Date() });
        entry = this.requests[0];
        if (this.requests.length > maxRequests) this.requests.pop();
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

/** Reports each request to the performance monitor and to the log. */
export const combineMonitors = (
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
