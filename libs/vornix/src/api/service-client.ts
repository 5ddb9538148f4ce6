import type { AxiosInstance, AxiosRequestConfig, AxiosResponse } from "axios";
import type { Config } from "./config";
import { APIHeaders } from "./types/common-types";

declare module "axios" {
  interface AxiosRequestConfig {
    /** If the request was sent but gets no response, it rejects instead of waiting for RETRY. */
    failsFast?: boolean;
    noSpinner?: boolean;
  }
}

interface RequestOptions extends Pick<AxiosRequestConfig, "failsFast" | "noSpinner"> {
  params?: Record<string, unknown>;
  body?: unknown;
  headers?: Record<string, string>;
  /** The signed-in guest's token, sent in the `Authorization` header. */
  token?: string | null;
}

type Method = "get" | "post" | "put" | "delete";

/**
 * Sends requests for the domain services. Interceptors complete them with the host and the common
 * headers.
 */
export class ServiceClient {
  constructor(
    readonly config: Config,
    readonly http: AxiosInstance,
  ) {}

  /** Such as "en_US". */
  get locale() {
    return String(this.config.getCommonQueryParams()?.locale || "en_US");
  }

  /** The response's body can be null, whatever its type says. */
  send<Body>(
    method: Method,
    address: string,
    { params, body, headers, token, failsFast, noSpinner }: RequestOptions = {},
  ): Promise<AxiosResponse<Body>> {
    return this.http.request<Body>({
      method,
      url: address,
      params,
      data: body,
      failsFast,
      noSpinner,
      headers: token ? { ...headers, [APIHeaders.Authorization]: `Bearer ${token}` } : headers,
    });
  }
}
