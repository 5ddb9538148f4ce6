import { AxiosHeaders, type InternalAxiosRequestConfig } from "axios";
import { takeResponse } from "./prefetch";

/** Request interceptor: if a fitting response was prefetched, uses it instead of a new request. */
export async function takePrefetched(request: InternalAxiosRequestConfig) {
  if (request.method !== "get") return request;
  const { pathname } = new URL(request.url ?? "", location.origin);
  const response = await takeResponse(pathname, request.params);
  // Prefetched responses don't contain a signed-in guest's data.
  if (!response || request.headers.has("Authorization")) return request;
  const headers = new AxiosHeaders(Object.fromEntries(response.headers));
  request.adapter = async (config) => ({ ...response, config, headers, statusText: "" });
  return request;
}
