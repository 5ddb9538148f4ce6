import type { AxiosError, AxiosResponse, InternalAxiosRequestConfig } from "axios";
import type { Held } from "./network";

/** The group's own pages use these members. */
export interface NetworkInterface {
  networkFailed: boolean;
  timeout: number;
  failedRequestQueue: (Held<AxiosResponse> & { failure: AxiosError })[];
  requestQueue: Held<InternalAxiosRequestConfig>[];
  readonly pendingRequests: number;
  readonly isBusy: boolean;
  enableNetworkRetryOnError: boolean;
  setTimeout: (milliseconds: number) => void;
  isNetworkBusy: () => boolean;
  getFailedRequestsAPIIds: () => string[];
  tagRequest: (request: InternalAxiosRequestConfig) => InternalAxiosRequestConfig;
  canTrackRequest: (request: InternalAxiosRequestConfig) => boolean;
  isRequestEligibleForRetryOnTimeout: (request: InternalAxiosRequestConfig) => boolean;
  getRequestTimeout: (request: InternalAxiosRequestConfig) => number;
  canRetryRequest: (request: InternalAxiosRequestConfig, failure: AxiosError) => boolean;
  beginRequest: (request: InternalAxiosRequestConfig) => Promise<InternalAxiosRequestConfig>;
  endRequest: (response: AxiosResponse) => Promise<void>;
  errorRequest: (failure: unknown) => Promise<AxiosResponse>;
  handleErrorRequest: (
    code: string | undefined,
    status: number | undefined,
    request: InternalAxiosRequestConfig | undefined,
    failure: AxiosError,
    reject: (reason: unknown) => void,
    resolve: (response: AxiosResponse) => void,
  ) => void;
  retryFailedRequest: (
    request: InternalAxiosRequestConfig,
    resolve: (response: AxiosResponse) => void,
    reject: (reason: unknown) => void,
  ) => Promise<void>;
  flush: () => void;
  cancel: () => void;
}
