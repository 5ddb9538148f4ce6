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

/** Handlers return this to set the status or the headers. */
export class Reply {
  constructor(
    readonly status: number,
    readonly body: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

/** Returns an error in the `/api` services' format. */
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

/** Returns an error in the commerce services' format. Its status can be 200. */
export const commerceFault = (faultCode: string, faultDescription: string, status = 200) =>
  new Reply(status, { errorResponse: { fault: [{ faultCode, faultDescription }] } });

export const html = (page: string, status = 200) =>
  new Reply(status, page, { "content-type": "text/html;charset=UTF-8" });

export const redirect = (address: string) => new Reply(302, "", { location: address });
