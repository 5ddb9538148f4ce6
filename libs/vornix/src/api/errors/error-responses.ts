/** The commerce server's error body, which comes with any HTTP status. */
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

/** A failure that carries a commerce error body. */
export class ErrorResponse extends Error {
  constructor(readonly errorResponse: CommerceErrorBody) {
    super("ErrorResponse");
  }
}

/** A failed call with the same three fields as a failure of the HTTP client. */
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
