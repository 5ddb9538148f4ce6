import type { AxiosInstance, AxiosRequestConfig, AxiosResponse } from "axios";
import type { Config } from "./config";
import { APIHeaders } from "./types/common-types";

declare module "axios" {
  interface AxiosRequestConfig {
    /** Rejects if there is no response, instead of waiting for RETRY: the app can do without it. */
    failsFast?: boolean;
    /** Shows no spinner, because the guest can continue meanwhile. */
    noSpinner?: boolean;
  }
}

interface RequestOptions extends Pick<AxiosRequestConfig, "failsFast" | "noSpinner"> {
  params?: Record<string, unknown>;
  /** A record is sent as JSON. */
  body?: unknown;
  headers?: Record<string, string>;
  /** The signed-in guest's token; without one the request goes out as a guest's. */
  token?: string | null;
}

type Method = "get" | "post" | "put" | "delete";

/**
 * Sends the requests of the domain services. They pass an address of the endpoint table (or of an
 * outside service) and their own parameters; interceptors add the host and common headers, and fill
 * in placeholders.
 */
export class ServiceClient {
  constructor(
    readonly config: Config,
    readonly http: AxiosInstance,
  ) {}

  /** The guest's language, which services add to the query or the body. */
  get locale() {
    return String(this.config.getCommonQueryParams()?.locale || "en_US");
  }

  /** Resolves with the whole HTTP response. Its body is null if it can't be parsed. */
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
