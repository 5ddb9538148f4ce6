import axios, {
  AxiosError,
  AxiosHeaders,
  type AxiosInstance,
  type AxiosResponse,
  CanceledError,
  type InternalAxiosRequestConfig,
} from "axios";
import type { Config } from "vornix/api/config";
import type { Sandbox } from "../sandbox";
import type { SandboxRequest } from "./http";

/** The base URL of in-process calls. They never reach the network. */
const SANDBOX_ADDRESS = "http://services.sandbox";

/** A caller with its own cookies, in the sandbox's process. `adapter` is for axios. */
export class Device {
  private isCutOff = false;

  constructor(
    private readonly sandbox: Sandbox,
    readonly cookies = new Map<string, string>(),
  ) {}

  /**
   * Simulates that the app has ended: it sends nothing more, and its pending axios calls never
   * settle.
   */
  cutOff() {
    this.isCutOff = true;
  }

  readonly fetch = async (input: string | URL, init?: RequestInit) => {
    const request = new Request(new URL(input, SANDBOX_ADDRESS), init);
    const { method, url, headers } = request;
    const body = (await request.text()) || undefined;
    const response = await this.send({ method, url, headers: Object.fromEntries(headers), body });
    return new Response(response.status === 204 ? null : response.body, response);
  };

  readonly adapter = (config: InternalAxiosRequestConfig) =>
    new Promise<AxiosResponse>((answer, refuse) => {
      const resolve = (response: AxiosResponse) => this.isCutOff || answer(response);
      const reject = (failure: AxiosError) => this.isCutOff || refuse(failure);
      const fail = (message: string, code: string) =>
        reject(new AxiosError(message, code, config, {}));
      const { timeout, signal, data } = config;
      const timer = timeout
        ? setTimeout(() => fail(`timeout of ${timeout}ms exceeded`, "ECONNABORTED"), timeout)
        : undefined;
      signal?.addEventListener?.("abort", () => reject(new CanceledError(undefined, config)));
      const request = {
        method: (config.method ?? "get").toUpperCase(),
        url: new URL(axios.getUri(config), SANDBOX_ADDRESS).href,
        headers: lowerCased(config.headers),
        body: data === undefined || data === null ? undefined : String(data),
      };
      this.send(request)
        .then(
          (response) => settle(config, response, resolve, reject),
          () => fail("Network Error", "ERR_NETWORK"),
        )
        .finally(() => clearTimeout(timer));
    });

  /** Connects the app's API client, and other axios clients, to the sandbox. */
  attach(
    services: { Config: Config; Core: { client: AxiosInstance } },
    ...others: AxiosInstance[]
  ) {
    services.Config.setAPIPrefix(SANDBOX_ADDRESS);
    services.Config.setDefaultAPIPrefix(SANDBOX_ADDRESS);
    for (const client of [services.Core.client, ...others]) client.defaults.adapter = this.adapter;
  }

  private async send(request: SandboxRequest) {
    if (this.isCutOff) return new Promise<never>(() => {});
    const cookie = [...this.cookies].map((pair) => pair.join("=")).join("; ");
    const headers = cookie ? { ...request.headers, cookie } : request.headers;
    const response = await this.sandbox.handle({ ...request, headers });
    const given = response.headers["set-cookie"]?.split(";")[0].split("=");
    if (given) this.cookies.set(given[0], given[1]);
    return response;
  }
}

const lowerCased = (headers: AxiosHeaders) =>
  Object.fromEntries(
    Object.entries(headers.toJSON()).map(([name, value]) => [name.toLowerCase(), String(value)]),
  );

function settle(
  config: InternalAxiosRequestConfig,
  { status, headers, body }: Awaited<ReturnType<Sandbox["handle"]>>,
  resolve: (response: AxiosResponse) => void,
  reject: (failure: AxiosError) => void,
) {
  const response: AxiosResponse = {
    data: body,
    status,
    statusText: "",
    headers: AxiosHeaders.from(headers),
    config,
    request: {},
  };
  if (!config.validateStatus || config.validateStatus(status)) resolve(response);
  else {
    const code = status < 500 ? "ERR_BAD_REQUEST" : "ERR_BAD_RESPONSE";
    const message = `Request failed with status code ${status}`;
    reject(new AxiosError(message, code, config, {}, response));
  }
}
