import type { AxiosInstance, AxiosResponse, InternalAxiosRequestConfig } from "axios";
import { hashCode } from "vornix/foundation/hash-code";
import { fillPath, resolveAddress, withoutEmptyParams } from "./address";
import {
  base64Encode,
  decodeBase64,
  decryptResponse,
  encryptRequest,
  extractCertificateFromPEM,
} from "./body-encryption";
import type { Config } from "./config";
import { getUrlParams, serializeQuery } from "./query";
import { isJSON, parseBody, withBody } from "./response";

type RequestStep = (
  request: InternalAxiosRequestConfig,
) => InternalAxiosRequestConfig | Promise<InternalAxiosRequestConfig>;
type ResponseStep = (response: AxiosResponse) => AxiosResponse | Promise<AxiosResponse>;
type RejectionStep = (failure: unknown) => unknown;

/** Browsers set these headers themselves, and log an error if a page tries to. */
const headersOfBrowsers = ["Origin", "User-Agent"];

/**
 * Adds the host, common headers and common parameters to API requests, and parses the responses.
 * Its interceptors run first on requests and last on responses.
 */
export class Core {
  coreRequestHandlerIndex = 0;
  coreResponseHandlerIndex = 0;

  constructor(
    readonly config: Config,
    readonly client: AxiosInstance,
  ) {
    this.installRequestStep();
    this.installResponseStep();
  }

  /** Helpers for code outside the client. */
  readonly hashCode = hashCode;
  readonly getUrlParams = getUrlParams;
  readonly procesResponseData = parseBody;
  readonly base64Encode = base64Encode;
  readonly decodeBase64 = decodeBase64;
  readonly extractCertificateFromPEM = extractCertificateFromPEM;

  readonly coreRequestInterceptor: RequestStep = (request) => {
    const template = request.url ?? "";
    const { resolvedUrl, isApiRequest } = this.resolveUrl(template);
    if (isApiRequest) this.prepare(request, template, resolvedUrl);
    if (typeof document !== "undefined") request.headers.delete(headersOfBrowsers);
    return encryptRequest(request, this.config);
  };

  readonly coreResponseInterceptor: ResponseStep = (response) => {
    if (!this.resolveUrl(response.config.url ?? "").isApiRequest) return response;
    const received = response.data;
    const parsed = isJSON(response) ? withBody(response, parseBody(received)) : response;
    const isDocument = typeof received === "string" && received.startsWith("<");
    return isDocument ? decryptResponse(parsed, received, this.config) : parsed;
  };

  resolveUrl(address: string) {
    return resolveAddress(address, this.config.getPrefix());
  }

  /** Keeps the core's interceptor the newest, because the HTTP client runs the newest one first. */
  registerRequestInterceptor(fulfilled?: RequestStep | null, rejected?: RejectionStep | null) {
    this.client.interceptors.request.eject(this.coreRequestHandlerIndex);
    const handle = this.client.interceptors.request.use(fulfilled, rejected);
    this.installRequestStep();
    return handle;
  }

  registerResponseInterceptor(fulfilled?: ResponseStep | null, rejected?: RejectionStep | null) {
    this.client.interceptors.response.eject(this.coreResponseHandlerIndex);
    const handle = this.client.interceptors.response.use(fulfilled, rejected);
    this.installResponseStep();
    return handle;
  }

  deRegisterRequestInterceptor(handle: number) {
    if (handle === this.coreRequestHandlerIndex) throw new Error("Invalid Idx passed");
    this.client.interceptors.request.eject(handle);
  }

  deRegisterResponseInterceptor(handle: number) {
    if (handle === this.coreResponseHandlerIndex) throw new Error("Invalid Idx passed");
    this.client.interceptors.response.eject(handle);
  }

  resetInterceptors() {
    this.client.interceptors.response.clear();
    this.client.interceptors.request.clear();
    this.installResponseStep();
    this.installRequestStep();
  }

  private installRequestStep() {
    this.coreRequestHandlerIndex = this.client.interceptors.request.use(
      this.coreRequestInterceptor,
    );
  }

  private installResponseStep() {
    this.coreResponseHandlerIndex = this.client.interceptors.response.use(
      this.coreResponseInterceptor,
    );
  }

  private prepare(request: InternalAxiosRequestConfig, template: string, resolvedUrl: string) {
    const { ENV: environment } = this.config.getPrefix();
    const merged = {
      ...(environment ? { environment } : {}),
      ...this.config.getCommonQueryParams(),
      ...getUrlParams(resolvedUrl),
      ...request.params,
    };
    const params = withoutEmptyParams(merged);
    request.url = fillPath(resolvedUrl.split("?")[0], params);
    request.params = params;
    request.paramsSerializer = { serialize: serializeQuery };
    request.headers.set(this.commonHeaders(template, Boolean(params.noTag)));
  }

  /** With `noTag`, leaves out `X-API-ID` and similar headers. */
  private commonHeaders(template: string, noTag: boolean) {
    const headers = { ...this.config.getCommonHeaders(), "X-API-ID": hashCode(template) ?? "" };
    return noTag ? withoutTags(headers) : headers;
  }
}

const withoutTags = (headers: Record<string, string>) =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => !/X-|RETRY/i.test(name)));
