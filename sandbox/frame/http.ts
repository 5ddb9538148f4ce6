/** A request and its answer as the sandbox sees them, whatever way they travel. */
export interface SandboxRequest {
  method: string;
  /** The path with its query, or a whole address. */
  url: string;
  /** Names in lower case. */
  headers: Record<string, string>;
  body?: string;
}

export interface SandboxResponse {
  status: number;
  headers: Record<string, string>;
  body: string;
}

/** An answer of a handler that is more than a body with the status 200. */
export class Reply {
  constructor(
    readonly status: number,
    readonly body: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

/** How the services of `/api` refuse: an error status, and the reasons in the body. */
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

/** How the commerce services refuse: the status says nothing, the body carries the faults. */
export const commerceFault = (faultCode: string, faultDescription: string, status = 200) =>
  new Reply(status, { errorResponse: { fault: [{ faultCode, faultDescription }] } });

export const html = (page: string, status = 200) =>
  new Reply(status, page, { "content-type": "text/html;charset=UTF-8" });

export const redirect = (address: string) => new Reply(302, "", { location: address });
