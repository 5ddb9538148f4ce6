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

/** Leads every request past the network store and the measurement. May run again. */
export function registerRequestSteps(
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
  // The step that is registered last runs first on the way out: the whole way is measured.
  Core.registerRequestInterceptor(metrics.httpRequestInterceptor);
  Core.registerResponseInterceptor(
    metrics.httpResponseInterceptor,
    metrics.httpErrorResponseInterceptor,
  );
}
