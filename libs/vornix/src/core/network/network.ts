import {
  type AxiosError,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
  isAxiosError,
} from "axios";
import { action, computed, observable } from "mobx";
import type { CachePlatform } from "vornix/api/cache/cache-storage";
import { cacheResponse, lookupCache, wrapCacheAdapter } from "vornix/api/cache/response-cache";
import { defaultClient } from "vornix/api/default-client";
import { responseStatus, summarizeFailure } from "vornix/api/failure-summary";
import { Logger } from "vornix/foundation/logger";
import { actionWrite } from "../action-write";
import { Base, type Store } from "../base";
import type { NetworkInterface } from "./network-interface";
import {
  baseTimeoutOf,
  isBackgroundRequest,
  isChange,
  isLateRecommendation,
  isNewChange,
  isOutsideLookup,
  mayBeRepeated,
  sequenceNumberOf,
  tryNumberOf,
} from "./request-rules";

type Request = InternalAxiosRequestConfig;

/** A call that waits until the network store sends or rejects it. */
export interface Held<Outcome> {
  request: Request;
  resolve(outcome: Outcome): void;
  reject(reason: unknown): void;
}

/** What this store reads of the root store. While a flag is true, the page is covered. */
interface Owner {
  platformUtil: CachePlatform;
  initInProgress?: boolean;
  refreshInProgress?: boolean;
}

const BUSY_INTERVAL = 200;
const EXTRA_TIME_PER_TRY = 2_000;
const MAX_TRIES = 3;
/** The timeout of requests that aren't retried automatically. */
const REQUEST_TIMEOUT = 60_000;
const MAX_WAIT_FOR_OTHERS = 1_000;

/**
 * Handles the cache, timeouts and retries of requests, and counts them for the spinners. While the
 * connection is lost, most calls wait for a retry.
 */
export class Network extends Base implements Store, NetworkInterface {
  @observable accessor _pendingRequests = 0;
  @observable accessor networkFailed = false;
  @observable accessor _isBusy = false;
  @observable accessor _enableNetworkRetryOnError = false;
  /** While set, the RETRY screen doesn't cover the open page, unless the page is covered anyway. */
  @observable accessor isReading = false;
  /** While set, the busy indicator also shows during the app's first loads. */
  @observable accessor isAwaited = false;
  /** Counts responses with status 401. */
  @observable accessor unauthorizedCount = 0;

  timeout = 10_000;
  /** Calls that were sent, but got no response. */
  failedRequestQueue: (Held<AxiosResponse> & { failure: AxiosError })[] = [];
  /** Calls that wait to be sent, because the connection is lost or older calls go first. */
  requestQueue: Held<Request>[] = [];

  private readonly counted = new WeakSet<Request>();
  private lastTag = 0;
  private isResending = false;

  constructor(readonly rootStore: Owner) {
    super();
  }

  async init() {
    const timer = setInterval(
      action(() => {
        this._isBusy = this.isNetworkBusy();
      }),
      BUSY_INTERVAL,
    );
    this.own("busy timer", () => clearInterval(timer));
  }
  setupReactions() {}
  async refresh() {}
  async reset() {}

  get pendingRequests() {
    return this._pendingRequests;
  }
  @computed get isBusy() {
    return this._isBusy;
  }
  /** Whether to show the RETRY screen. */
  @computed get isRetryNeeded() {
    const { initInProgress, refreshInProgress } = this.rootStore;
    return this.networkFailed && (!this.isReading || Boolean(initInProgress || refreshInProgress));
  }
  @computed get enableNetworkRetryOnError() {
    return this._enableNetworkRetryOnError;
  }
  @actionWrite set enableNetworkRetryOnError(enabled: boolean) {
    this._enableNetworkRetryOnError = enabled;
  }

  setTimeout(milliseconds: number) {
    this.timeout = milliseconds;
  }

  isNetworkBusy() {
    return !this.networkFailed && this._pendingRequests > 0;
  }

  getFailedRequestsAPIIds() {
    return this.failedRequestQueue
      .map(({ request }) => request.headers["X-API-ID"])
      .filter(Boolean)
      .map((id) => `API:${id}`);
  }

  /** Gives each call an id of its own, even within one millisecond. Retries keep the id. */
  tagRequest(request: Request) {
    if (!request.headers["x-request-id"]) {
      this.lastTag = Math.max(Date.now(), this.lastTag + 1);
      request.headers.set("x-request-id", `REQ_${this.lastTag}`);
    }
    return request;
  }

  canTrackRequest(request: Request) {
    return !request.noSpinner && !isBackgroundRequest(request);
  }

  isRequestEligibleForRetryOnTimeout(request: Request) {
    return this._enableNetworkRetryOnError && mayBeRepeated(request);
  }

  getRequestTimeout(request: Request) {
    return baseTimeoutOf(request, this.timeout) + EXTRA_TIME_PER_TRY * (tryNumberOf(request) - 1);
  }

  canRetryRequest(request: Request, failure: AxiosError) {
    return (
      this.isRequestEligibleForRetryOnTimeout(request) &&
      tryNumberOf(request) < MAX_TRIES &&
      failure.message.includes("timeout")
    );
  }

  async beginRequest(request: Request): Promise<Request> {
    const cached = await lookupCache(request, this.rootStore.platformUtil);
    if (cached) return wrapCacheAdapter(cached, request);
    if (this.networkFailed) this.endReadingFor(request);
    while (this.networkFailed || (this.isResending && isNewChange(request))) {
      await new Promise<Request>((resolve, reject) => {
        this.requestQueue.push({ request, resolve, reject });
      });
    }
    if (this.canTrackRequest(request)) this.countUp(request);
    request.timeout = this.isRequestEligibleForRetryOnTimeout(request)
      ? this.getRequestTimeout(request)
      : REQUEST_TIMEOUT;
    return request;
  }

  async endRequest(response: AxiosResponse) {
    await cacheResponse(response, this.rootStore.platformUtil);
    this.countDown(response.config);
  }

  /** Rejects, or resolves with the response of a retry. */
  errorRequest(failure: unknown): Promise<AxiosResponse> {
    // An earlier interceptor has failed, not the connection.
    if (!isAxiosError(failure)) return Promise.reject(failure);
    if (failure.config) this.countDown(failure.config);
    const status = responseStatus(failure);
    if (status === 401) this.unauthorizedCount += 1;
    if (!this._enableNetworkRetryOnError) return Promise.reject(failure);
    return new Promise((resolve, reject) => {
      if (status === 401) {
        reject(failure);
        this.cancel();
      } else {
        this.handleErrorRequest(failure.code, status, failure.config, failure, reject, resolve);
      }
    });
  }

  @action handleErrorRequest(
    code: string | undefined,
    status: number | undefined,
    request: Request | undefined,
    failure: AxiosError,
    reject: (reason: unknown) => void,
    resolve: (response: AxiosResponse) => void,
  ) {
    if (status && code !== "ECONNABORTED") return reject(failure);
    // Logs a new error, because the failure itself may contain passwords.
    Logger.log(new Error(`No answer: ${summarizeFailure(failure)}`));
    if (!request) {
      this.networkFailed = true;
      reject(failure);
    } else if (this.canRetryRequest(request, failure)) {
      this.retryFailedRequest(request, resolve, reject);
    } else if (
      request.failsFast ||
      isOutsideLookup(request) ||
      isLateRecommendation(request, code)
    ) {
      reject(failure);
    } else {
      this.networkFailed = true;
      this.endReadingFor(request);
      this.failedRequestQueue.push({ request, failure, reject, resolve });
    }
  }

  /** Removes the request's own transforms, because its body is already serialised. */
  retryFailedRequest(
    request: Request,
    resolve: (response: AxiosResponse) => void,
    reject: (reason: unknown) => void,
  ) {
    request.transformRequest = undefined;
    request.headers.set("x-retry-count", String(tryNumberOf(request) + 1));
    return defaultClient.request(request).then(resolve, reject);
  }

  /** Starts reading mode. The returned function ends it, and retries the held calls. */
  @action beginReading() {
    this.isReading = true;
    return action(() => {
      this.isReading = false;
      if (this.networkFailed) this.flush();
    });
  }

  /** A change ends reading mode, so that the guest sees the RETRY screen. */
  private endReadingFor(request: Request) {
    if (isChange(request)) this.isReading = false;
  }

  /** Sends the held calls. */
  @action flush() {
    this.networkFailed = false;
    this.failedRequestQueue.sort(
      (one, other) => sequenceNumberOf(one.request) - sequenceNumberOf(other.request),
    );
    if (!this.isResending) void this.resendHeldRequests();
  }

  /**
   * Resends the held calls, the oldest first, so that the later of two changes wins. Each waits for
   * the response to the one before, for a second at the most. Stops if the connection is lost
   * again.
   */
  private async resendHeldRequests() {
    this.isResending = true;
    while (!this.networkFailed) {
      const held = this.failedRequestQueue.shift();
      if (!held) break;
      held.request.headers.delete("x-retry-count");
      await new Promise<unknown>((next) => {
        this.retryFailedRequest(held.request, held.resolve, held.reject).then(next);
        setTimeout(next, MAX_WAIT_FOR_OTHERS);
      });
    }
    this.isResending = false;
    if (this.networkFailed) return;
    for (const { request, resolve } of this.requestQueue.splice(0)) resolve(request);
  }

  @action cancel() {
    for (const { failure, reject } of this.failedRequestQueue.splice(0)) reject(failure);
    for (const { reject } of this.requestQueue.splice(0)) reject(new Error("Network failure"));
  }

  @action private countUp(request: Request) {
    this.counted.add(request);
    this._pendingRequests += 1;
  }

  @action private countDown(request: Request) {
    if (this.counted.delete(request)) this._pendingRequests -= 1;
  }
}
