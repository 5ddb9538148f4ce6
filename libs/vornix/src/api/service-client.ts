import type { AxiosInstance, AxiosRequestConfig, AxiosResponse } from "axios";
import type { Config } from "./config";
import { APIHeaders } from "./types/common-types";

declare module "axios" {
  interface AxiosRequestConfig {
    /** Without an answer it fails, and the guest isn't asked to try again: nobody waits for it. */
    failsFast?: boolean;
    /** Raises no spinner: the guest can go on with what they see. */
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
 * How a domain service asks the servers. It names an address of the endpoint table (or one of an
 * outside service) and its own parameters; hosts, common headers and placeholders are filled in
 * on the way.
 */
export class ServiceClient {
  constructor(
    readonly config: Config,
    readonly http: AxiosInstance,
  ) {}

  /** The language that most services ask for themselves. */
  get locale() {
    return String(this.config.getCommonQueryParams()?.locale || "en_US");
  }

  /** Resolves with the whole HTTP answer; its body is null when it can't be read. */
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
