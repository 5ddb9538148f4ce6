import { AxiosHeaders, type InternalAxiosRequestConfig } from "axios";
import { takeAnswer } from "./prefetch";

/** Request interceptor: uses the prefetched response, if there is one, instead of a new request. */
export async function takeEarlyAnswer(request: InternalAxiosRequestConfig) {
  if (request.method !== "get") return request;
  const { pathname } = new URL(request.url ?? "", location.origin);
  const answer = await takeAnswer(pathname, request.params);
  // Responses for a signed-out guest aren't valid once they have signed in.
  if (!answer || request.headers.has("Authorization")) return request;
  const headers = new AxiosHeaders(Object.fromEntries(answer.headers));
  request.adapter = async (config) => ({ ...answer, config, headers, statusText: "" });
  return request;
}
