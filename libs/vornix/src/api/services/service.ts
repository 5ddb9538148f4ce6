import { AxiosError, type AxiosResponse, isAxiosError } from "axios";
import { RetryRejected, UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import type { EndpointKey } from "../endpoints";
import { isRetry, LocationTimeUIError, UIError } from "../errors/ui-error";
import type { ServiceClient } from "../service-client";
import { APIHeaders } from "../types/common-types";
import { logInDevelopment } from "./log-failure";

/** The signed-in guest's token. Other guests have none. */
export type Token = string | null | undefined;

/** The request to one endpoint, and how its response is read. Every part is optional. */
export interface Call<Body, Result> {
  /** Returns the address for the endpoint's path. */
  address?(template: string): string;
  /** Adds the client's `locale` to the query. */
  locale?: true;
  query?: Record<string, unknown>;
  headers?: Record<string, string>;
  /** Sent in the `Authorization` header. */
  token?: Token;
  body?: unknown;
  /** If the call was sent but gets no response, it rejects instead of waiting for RETRY. */
  failsFast?: boolean;
  noSpinner?: boolean;
  /** Returns the call's result. By default, this is the response's body, which mustn't be empty. */
  read?(body: Body, response: AxiosResponse<Body>): Result | Promise<Result>;
  /** Converts a failure for the caller. The default is a `UIError`. */
  failure?(failure: unknown): unknown;
  /**
   * Marks a change that does harm if it is made twice. If its outcome is unclear, the call rejects
   * with `UnknownOutcome`.
   */
  notIdempotent?: true;
}

export type Manner = Pick<Call<unknown, unknown>, "failsFast" | "noSpinner">;

type Method = "GET" | "POST" | "PUT" | "DELETE";

/** A method and a key of the endpoint table, such as "PUT APPLY_COUPON". */
export type Request = `${Method} ${EndpointKey}`;

/** The usual form of a response. */
export interface Envelope<Content> {
  response: Content;
}

/**
 * The base of the domain services.
 *
 * Without a connection, a call can stay pending until the guest presses RETRY, so don't count on
 * `finally`. RETRY sends held calls again, even those marked `notIdempotent`. The copy has the same
 * `x-request-id`.
 *
 * If a call rejects with `UnknownOutcome`, look up the result with `resolveOutcome`, or call
 * `showIfOutcomeUnknown`. Don't ask the guest to try again.
 */
export abstract class Service {
  constructor(protected readonly client: ServiceClient) {}

  protected async call<Body, Result = Body>(
    request: Request,
    {
      address,
      locale,
      query,
      read = filledBody,
      failure = asUIError,
      notIdempotent,
      ...rest
    }: Call<Body, Result> = {},
  ): Promise<Result> {
    const [method, key] = request.split(" ") as [Method, EndpointKey];
    const template = this.client.config.postfix[key];
    let response: AxiosResponse<Body> | undefined;
    try {
      response = await this.client.send<Body>(
        method.toLowerCase() as Lowercase<Method>,
        address ? address(template) : template,
        { ...rest, params: locale ? { locale: this.client.locale, ...query } : query },
      );
      return await readSafely(read, response);
    } catch (error) {
      if (!notIdempotent) throw failure(error);
      if (isLost(error) || isUnanswered(error)) throw new UnknownOutcome("", { cause: error });
      // A refusal may also be a response with a successful status, whose error `read` has thrown.
      const { config, status = 0 } = (isAxiosError(error) ? error.response : response) ?? {};
      if (!isRetry(config)) throw failure(error);
      throw status < 500
        ? new RetryRejected("", { cause: failure(error) })
        : new UnknownOutcome("", { cause: error });
    }
  }
}

/** True if the response doesn't tell whether the service has completed the call. */
const isUnanswered = (error: unknown) =>
  error instanceof UnreadableResponse ||
  (isAxiosError(error) && [502, 504].includes(error.response?.status ?? 0));

/** Whether the call got no response at all. */
const isLost = (error: unknown) => isAxiosError(error) && !error.response;

/**
 * Reads a response. If it can't be read, the error has no message, because the engine's message
 * isn't meant for guests. Text that is neither HTML nor JSON counts as an empty body.
 */
async function readSafely<Body, Result>(
  read: NonNullable<Call<Body, Result>["read"]>,
  response: AxiosResponse<Body>,
) {
  const { data, config, request } = response;
  try {
    if (typeof data === "string" && /^\s*[<{[]/.test(data)) {
      throw new TypeError("A page or half an answer has come");
    }
    return await read((typeof data === "object" ? data : null) as Body, response);
  } catch (error) {
    const failure = error instanceof TypeError ? unreadable(error) : error;
    if (!(failure instanceof UnreadableResponse)) throw failure;
    const { stack } = (failure.cause as Error | undefined) ?? failure;
    const summary = `The answer can't be read. ${stack}`;
    logInDevelopment(new AxiosError(summary, undefined, config, request, response));
    throw failure;
  }
}

class UnreadableResponse extends Error {}

/** For `read`: the error for a response that lacks what was requested. */
export const unreadable = (cause?: unknown): Error => new UnreadableResponse("", { cause });

function filledBody<Result>(body: unknown) {
  if (!body) throw unreadable();
  return body as Result;
}

/** For `read`: the body, which may be empty. */
export const anyBody = <Body>(body: Body) => body;

/** For `read`: the content of the usual envelope. */
export const content = <Content>(body: Envelope<Content>) => body.response;

/** For `read`: the whole HTTP response, whose body mustn't be empty. */
export function wholeResponse<Body>(body: Body, response: AxiosResponse<Body>) {
  filledBody(body);
  return response;
}

/** For `read`: throws if the response has `errors`. Its HTTP status can be 200 nevertheless. */
export function refuseErrors(body: { errors?: unknown } | null) {
  if (body?.errors) throw body;
}

/* Values for `failure`. Each returns the error that the caller gets. */
const asUIError = (failure: unknown) => new UIError(failure);
export const asLocationTimeError = (failure: unknown) => new LocationTimeUIError(failure);
export const unchanged = (failure: unknown) => failure;

/** For `headers`: sends the `Authorization` header even without a token. */
export const bearer = (token: Token) => ({
  [APIHeaders.Authorization]: `Bearer ${token ?? ""}`,
});

/** For `headers`: marks a call as safe to retry after a timeout. */
export const retryOnTimeout = { "x-retry-on-timeout": "true" };
