/** A request, either in process or over HTTP. */
export interface SandboxRequest {
  method: string;
  /** A path with its query, or an absolute URL. */
  url: string;
  /** The names are in lower case. */
  headers: Record<string, string>;
  body?: string;
}

export interface SandboxResponse {
  status: number;
  headers: Record<string, string>;
  body: string;
}

/** Returned by handlers that set the status or headers. The others return only the body. */
export class Reply {
  constructor(
    readonly status: number,
    readonly body: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

/** Returns an error of the `/api` services: an error status, and the reason in the body. */
export const apiFailure = (
  status: number,
  errorCode: string,
  errorMessage: string,
  more: Record<string, unknown> = {},
) =>
  new Reply(status, {
    statusCode: status,
    statusMessage: errorMessage,
    errors: [{ errorCode, errorMessage }],
    ...more,
  });

/**
 * Returns an error of the commerce services: the status is usually 200, and only the body has the
 * error.
 */
export const commerceFault = (faultCode: string, faultDescription: string, status = 200) =>
  new Reply(status, { errorResponse: { fault: [{ faultCode, faultDescription }] } });

export const html = (page: string, status = 200) =>
  new Reply(status, page, { "content-type": "text/html;charset=UTF-8" });

export const redirect = (address: string) => new Reply(302, "", { location: address });
