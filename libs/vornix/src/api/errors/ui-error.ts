import { type AxiosRequestConfig, isAxiosError } from "axios";
import { Logger } from "vornix/foundation/logger";
import { type IAPIError, isInterfaceIAPIError } from "./api-error-body";
import { determineUIErrorCode } from "./delivery-error-codes";

export interface UIErrorEntry {
  title: string;
  message?: string;
  code?: string;
  /** The server's code. `code` may be the app's own instead. */
  serverCode?: string;
  statusCode?: string;
  unavailableItems?: unknown[];
  statusMessage?: string;
}

const title = "Unexpected Error";

/** The servers' texts may be missing, or sent as numbers. */
const asText = (value: unknown) =>
  value === undefined || value === null ? undefined : String(value);

const messageOf = (source: unknown) =>
  asText((source as { message?: unknown } | null | undefined)?.message);

/**
 * Returns the response's body if the source is an error of the HTTP client. Without a response, the
 * body is empty.
 */
const bodyOf = (source: unknown): IAPIError | undefined =>
  isAxiosError(source) ? (source.response?.data as IAPIError | "" | null) || {} : undefined;

/** Whether the app has sent this call before. */
export const isRetry = (request: AxiosRequestConfig | undefined) =>
  Boolean(request?.headers?.["x-retry-count"]);

function mappedEntry(
  error: { errorCode?: unknown; errorMessage?: unknown } | null,
  body: IAPIError,
) {
  const { code, errorMessage } = determineUIErrorCode(
    asText(error?.errorCode),
    asText(body.statusCode),
    asText(error?.errorMessage),
  );
  return { title, message: errorMessage, code };
}

/** The errors of a failed call, independent of the server's format. */
export class UIError {
  errors?: UIErrorEntry[];
  /** The HTTP status, if the server has responded. */
  status?: number;
  /** Set if the call was a retry. The first try may have succeeded nevertheless. */
  isFromRetry?: true;

  constructor(source: unknown) {
    if (isAxiosError(source)) {
      this.status = source.response?.status;
      if (isRetry(source.config)) this.isFromRetry = true;
    }
    const body = bodyOf(source) ?? (isInterfaceIAPIError(source) ? source : undefined);
    if (!body) {
      this.errors = [{ title, message: messageOf(source) }];
      return;
    }
    const errors = body.errors ?? [];
    if (!Array.isArray(errors)) return;
    const statusCode = asText(body.statusCode);
    this.errors = errors.map((error) => ({
      ...mappedEntry(error, body),
      serverCode: asText(error?.errorCode),
      statusCode,
    }));
  }
}

/** Keeps the server's codes, which `UIError` may replace. */
export class LocationTimeUIError extends UIError {
  constructor(source: unknown) {
    super(source);
    const body = bodyOf(source);
    if (!body) {
      this.errors = [{ title, message: messageOf(source) }];
    } else if (Array.isArray(body.errors) && body.errors.length > 0) {
      this.errors = body.errors.map((error) => ({
        title,
        message: error?.errorMessage,
        code: error?.errorCode,
      }));
    } else {
      const { statusMessage, unavailableItems } = body;
      this.errors = [{ title, message: statusMessage, unavailableItems }];
    }
  }
}

/**
 * The error for a checkout that couldn't start. It keeps the server's codes. With
 * `shouldOverrideErrorCodes`, its codes are those of `UIError`.
 */
export class InitiateCheckoutUIError extends UIError {
  constructor(source: unknown, shouldOverrideErrorCodes?: boolean) {
    super(source);
    const body = bodyOf(source);
    if (!body) {
      this.errors = [{ title, message: messageOf(source) }];
      return;
    }
    const { statusMessage, unavailableItems } = body;
    if (Array.isArray(body.errors) && body.errors.length > 0) {
      this.errors = body.errors.map((error) => ({
        ...(shouldOverrideErrorCodes
          ? mappedEntry(error, body)
          : { title, message: error?.errorMessage, code: error?.errorCode }),
        unavailableItems,
        statusMessage,
      }));
    } else {
      this.errors = [{ title, message: statusMessage, unavailableItems, statusMessage }];
    }
  }
}

/** The error for a missing delivery quote. It contains only the first of the server's errors. */
export class GetQuoteUIError extends UIError {
  constructor(source: unknown) {
    super(source);
    const body = bodyOf(source);
    if (body) {
      const first = Array.isArray(body.errors) ? body.errors[0] : undefined;
      this.errors = [first ? mappedEntry(first, body) : { title }];
    } else {
      Logger.log(`*#* error not of type IAPIError: ${messageOf(source)}`);
      this.errors = [{ title, message: messageOf(source) }];
    }
  }
}
