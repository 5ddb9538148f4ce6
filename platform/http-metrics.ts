import type { AxiosError, AxiosResponse, InternalAxiosRequestConfig } from "axios";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import type { HttpMetric, PerformanceMonitor } from "./device/performance";

interface MeasuredRequest extends InternalAxiosRequestConfig {
  metadata?: { httpMetric?: HttpMetric };
}

/** Interceptors that measure requests. A failed measurement doesn't affect its request. */
export function createHttpMetrics(monitor: Pick<PerformanceMonitor, "createHttpMetric">) {
  const stop = async (request?: MeasuredRequest, response?: AxiosResponse) => {
    const metric = request?.metadata?.httpMetric;
    metric?.setResponse(response?.status, response?.headers["content-type"]?.toString());
    await metric?.stop();
  };

  return {
    async httpRequestInterceptor(request: MeasuredRequest) {
      await ignoreFailure(
        (async () => {
          const httpMetric = monitor.createHttpMetric(request.url ?? "", request.method ?? "get");
          await httpMetric.start();
          request.metadata = { ...request.metadata, httpMetric };
        })(),
      );
      return request;
    },
    async httpResponseInterceptor(response: AxiosResponse) {
      await ignoreFailure(stop(response.config, response));
      return response;
    },
    async httpErrorResponseInterceptor(failure: unknown) {
      const { config, response } = (failure ?? {}) as Partial<AxiosError>;
      await ignoreFailure(stop(config, response));
      throw failure;
    },
  };
}
