import { type AxiosRequestConfig, isAxiosError } from "axios";
import { Logger } from "vornix/foundation/logger";
import { type IAPIError, isInterfaceIAPIError } from "./api-error-body";
import { determineUIErrorCode } from "./delivery-error-codes";

/** One thing to tell the guest. */
export interface UIErrorEntry {
  title: string;
  message?: string;
  code?: string;
  /** The server's own code, where `code` is the app's word for it. */
  serverCode?: string;
  statusCode?: string;
  unavailableItems?: unknown[];
  statusMessage?: string;
}

const title = "Unexpected Error";

/** The servers' own words may be missing, or numbers where texts are due. */
const asText = (value: unknown) =>
  value === undefined || value === null ? undefined : String(value);

const messageOf = (source: unknown) =>
  asText((source as { message?: unknown } | null | undefined)?.message);

/** What the server said, when the source is a failed call; its answer may be empty or missing. */
const bodyOf = (source: unknown): IAPIError | undefined =>
  isAxiosError(source) ? (source.response?.data as IAPIError | "" | null) || {} : undefined;

/** The app has sent this call before. */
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

/**
 * What the domain services reject with: the failure of a call as a list of things to tell the
 * guest, whatever form the server gave it.
 */
export class UIError {
  errors?: UIErrorEntry[];
  /** That of the HTTP answer; nothing when none has come. */
  status?: number;
  /** The call had gone out before, and nobody has said what came of that. */
  isOfCopy?: true;

  constructor(source: unknown) {
    if (isAxiosError(source)) {
      this.status = source.response?.status;
      if (isRetry(source.config)) this.isOfCopy = true;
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

/** Why a restaurant or a time could not be chosen: the server's own codes, unmapped. */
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

/** Why the checkout could not begin. A to-go delivery has its codes mapped to the app's own. */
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

/** Why there is no delivery quote; only the first reason counts. */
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
