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
import { answerStatus, summarizeFailure } from "vornix/api/failure-summary";
import { Logger } from "vornix/foundation/logger";
import { actionWrite } from "../action-write";
import { Base, type Store } from "../base";
import type { NetworkInterface } from "./network-interface";
import {
  ageOf,
  baseTimeoutOf,
  isBackgroundRequest,
  isLateRecommendation,
  isNewChange,
  isOutsideLookup,
  mayBeRepeated,
  tryNumberOf,
} from "./request-rules";

type Request = InternalAxiosRequestConfig;

/** A call whose caller waits: for the guest to try again, or for an end. */
export interface Held<Outcome> {
  request: Request;
  resolve(outcome: Outcome): void;
  reject(reason: unknown): void;
}

const BUSY_INTERVAL = 200;
const EXTRA_TIME_PER_TRY = 2_000;
const MAX_TRIES = 3;
/** An iPhone gives up by itself after a minute; other phones would wait for ever. */
const LONGEST_SILENCE = 60_000;
const LONGEST_WAIT_FOR_OTHERS = 1_000;

/**
 * Watches every request of the app: counts them for the spinners, answers from the cache, gives
 * them their time and tries again. When the connection is lost it holds all calls, whose callers
 * simply wait, until the guest asks to retry.
 */
export class Network extends Base implements Store, NetworkInterface {
  @observable accessor _pendingRequests = 0;
  @observable accessor networkFailed = false;
  @observable accessor _isBusy = false;
  @observable accessor _enableNetworkRetryOnError = false;
  /** The guest reads a page that needs no more answers: a lost connection must not cover it. */
  @observable accessor isReading = false;
  /** The guest waits for something of their own, while the app may still load what it needs itself. */
  @observable accessor isAwaited = false;
  /** How often the services have refused to know the guest. */
  @observable accessor refusals = 0;

  timeout = 10_000;
  /** Sent, but never answered. */
  failedRequestQueue: (Held<AxiosResponse> & { failure: AxiosError })[] = [];
  /** Not sent yet: the connection was lost already, or older changes go first. */
  requestQueue: Held<Request>[] = [];

  private readonly counted = new WeakSet<Request>();
  private lastTag = 0;
  private isResending = false;

  constructor(readonly rootStore: { platformUtil: CachePlatform }) {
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
  /** The guest has to try again before anything goes on. */
  @computed get isRetryNeeded() {
    return this.networkFailed && !this.isReading;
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

  /** Servers tell a repeated call by its tag, so two calls of one millisecond need their own. */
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
      : LONGEST_SILENCE;
    return request;
  }

  async endRequest(response: AxiosResponse) {
    await cacheResponse(response, this.rootStore.platformUtil);
    this.countDown(response.config);
  }

  /** Rejects, or resolves with the answer of a later try. */
  errorRequest(failure: unknown): Promise<AxiosResponse> {
    // A step before the network has failed; the connection is not to blame.
    if (!isAxiosError(failure)) return Promise.reject(failure);
    if (failure.config) this.countDown(failure.config);
    const status = answerStatus(failure);
    if (status === 401) this.refusals += 1;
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
    // As an error, so that it is reported; never the failure itself, which knows passwords.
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

  /** The body is ready to be sent, and the default client's own steps leave it as it is. */
  retryFailedRequest(
    request: Request,
    resolve: (response: AxiosResponse) => void,
    reject: (reason: unknown) => void,
  ) {
    request.transformRequest = undefined;
    request.headers.set("x-retry-count", String(tryNumberOf(request) + 1));
    return defaultClient.request(request).then(resolve, reject);
  }

  /** Lasts until the returned function is called, which tries the held calls again. */
  @action beginReading() {
    this.isReading = true;
    return action(() => {
      this.isReading = false;
      if (this.networkFailed) this.flush();
    });
  }

  /** A change is what the guest has pressed for: they have to know that it waits. */
  private endReadingFor(request: Request) {
    if (isNewChange(request)) this.isReading = false;
  }

  /** The guest asks to retry. */
  @action flush() {
    this.networkFailed = false;
    this.failedRequestQueue.sort((one, other) => ageOf(one.request) - ageOf(other.request));
    if (!this.isResending) void this.resendHeldRequests();
  }

  /**
   * The oldest first, and each when the one before is answered: of two changes of one thing, the
   * later must win. Should the connection be lost again, the rest stays where it is.
   */
  private async resendHeldRequests() {
    this.isResending = true;
    while (!this.networkFailed) {
      const held = this.failedRequestQueue.shift();
      if (!held) break;
      held.request.headers.delete("x-retry-count");
      await new Promise<unknown>((next) => {
        this.retryFailedRequest(held.request, held.resolve, held.reject).then(next);
        setTimeout(next, LONGEST_WAIT_FOR_OTHERS);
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
