import type { AxiosResponse } from "axios";
import type { CommerceErrorBody } from "./errors/error-responses";

/**
 * What a call rejects with when the commerce server answers with an error, under whatever status.
 * It reads like a failure of the HTTP client, but has no status.
 */
interface CommerceRejection {
  config: AxiosResponse["config"];
  request: unknown;
  response: { data: CommerceErrorBody };
}

export function isJSON(response: AxiosResponse) {
  return String(response.headers["content-type"] ?? "").indexOf("json") > 0;
}

/** The body as a value; null when it should be JSON but isn't. */
export function parseBody(body: unknown) {
  if (!body || typeof body !== "string") return body;
  try {
    return JSON.parse(body);
  } catch {
    return null;
  }
}

/** The response with this body, unless the body says that the call failed. */
export function withBody(response: AxiosResponse, body: unknown): AxiosResponse {
  const errorResponse = (body as { errorResponse?: CommerceErrorBody } | null)?.errorResponse;
  if (errorResponse) {
    const { config, request } = response;
    throw { config, request, response: { data: errorResponse } } satisfies CommerceRejection;
  }
  response.data = body;
  return response;
}
