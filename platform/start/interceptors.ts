import ApiServices from "vornix/api/api-services";
import {
  requestInterceptorConfig,
  responseErrorConfig,
  responseInterceptorConfig,
  setup,
} from "vornix/core/network/interceptors";
import type { Network } from "vornix/core/network/network";
import type { PerformanceMonitor } from "../device/performance";
import { createHttpMetrics } from "../http-metrics";

/**
 * Registers the interceptors of the network store and of the performance monitor. Can be called
 * again.
 */
export function registerInterceptors(
  network: Network,
  monitor: Pick<PerformanceMonitor, "createHttpMetric">,
) {
  const { Core } = ApiServices;
  const metrics = createHttpMetrics(monitor);
  setup(network);
  network.enableNetworkRetryOnError = true;
  Core.resetInterceptors();
  Core.registerRequestInterceptor(requestInterceptorConfig, responseErrorConfig);
  Core.registerResponseInterceptor(responseInterceptorConfig, responseErrorConfig);
  // Registered after the network store's interceptors, so that the measurement includes their
  // waiting time.
  Core.registerRequestInterceptor(metrics.httpRequestInterceptor);
  Core.registerResponseInterceptor(
    metrics.httpResponseInterceptor,
    metrics.httpErrorResponseInterceptor,
  );
}
