import { AxiosHeaders, type InternalAxiosRequestConfig } from "axios";
import { takeAnswer } from "./prefetch";

/** A step of the client's requests: what has been asked already isn't asked again. */
export async function takeEarlyAnswer(request: InternalAxiosRequestConfig) {
  if (request.method !== "get") return request;
  const { pathname } = new URL(request.url ?? "", location.origin);
  const answer = await takeAnswer(pathname, request.params);
  // What a guest without a name was told isn't for the one who has just signed in.
  if (!answer || request.headers.has("Authorization")) return request;
  const headers = new AxiosHeaders(Object.fromEntries(answer.headers));
  request.adapter = async (config) => ({ ...answer, config, headers, statusText: "" });
  return request;
}
