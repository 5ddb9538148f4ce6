import type { AxiosResponse } from "axios";
import type { CommerceErrorBody } from "./errors/error-responses";

/** The rejection for an error of the commerce server. It has no HTTP status. */
interface CommerceRejection {
  config: AxiosResponse["config"];
  request: unknown;
  response: { data: CommerceErrorBody };
}

export function isJSON(response: AxiosResponse) {
  return String(response.headers["content-type"] ?? "").indexOf("json") > 0;
}

/** Parses a JSON body. Returns null if it is invalid. */
export function parseBody(body: unknown) {
  if (!body || typeof body !== "string") return body;
  try {
    return JSON.parse(body);
  } catch {
    return null;
  }
}

/** Sets the parsed body of a response. Throws if the body has an `errorResponse`. */
export function withBody(response: AxiosResponse, body: unknown): AxiosResponse {
  const errorResponse = (body as { errorResponse?: CommerceErrorBody } | null)?.errorResponse;
  if (errorResponse) {
    const { config, request } = response;
    throw { config, request, response: { data: errorResponse } } satisfies CommerceRejection;
  }
  response.data = body;
  return response;
}
