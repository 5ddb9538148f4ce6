/** The commerce server's error body. It can come with HTTP status 200. */
export interface CommerceErrorBody {
  fault?: CommerceFault | CommerceFault[];
  unavailableItems?: unknown;
  reconcileItemId?: unknown;
  form?: unknown;
  errorDescriptionJson?: string;
}

export interface CommerceFault {
  faultCode?: string;
  faultDescription?: string;
}

export class ErrorResponse extends Error {
  constructor(readonly errorResponse: CommerceErrorBody) {
    super("ErrorResponse");
  }
}

/** A failed call. It has these three fields in common with the HTTP client's errors. */
export class APIErrorResponse extends Error {
  readonly config: unknown;
  readonly request: unknown;
  readonly response: unknown;

  constructor({
    config,
    request,
    response,
  }: { config?: unknown; request?: unknown; response?: unknown }) {
    super("APIErrorResponse");
    this.config = config;
    this.request = request;
    this.response = response;
  }
}

export const SITE_SETTINGS_FAILED = new Error("SITE_SETTINGS_FAILED");
export const LOGIN_FAILED = new Error("LOGIN_FAILED");
export const PAYMENT_CODE_INVALID = new Error("PAYMENT_CODE_INVALID");
export const PAYMENT_CODE_CHECK_PAID = new Error("PAYMENT_CODE_CHECK_PAID");
export const PAYMENT_CODE_CHECK_CLOSED = new Error("PAYMENT_CODE_CHECK_CLOSED");
export const PAYMENT_CODE_GENERIC_ERROR = new Error("PAYMENT_CODE_GENERIC_ERROR");
