import { type AxiosResponse, type InternalAxiosRequestConfig, isAxiosError } from "axios";
import { defaultClient } from "vornix/api/default-client";
import { logInDevelopment } from "vornix/api/services/log-failure";
import type { Network } from "./network";

/* `setup` connects the store to the default client. Other clients need these interceptors, too. */
let network: Network;

export function setup(store: Network) {
  if (!network) {
    defaultClient.interceptors.request.use(requestInterceptorConfig);
    defaultClient.interceptors.response.use(responseInterceptorConfig, responseErrorConfig);
  }
  network = store;
}

export function requestInterceptorConfig(request: InternalAxiosRequestConfig) {
  return network.beginRequest(request.params?.noTag ? request : network.tagRequest(request));
}

export async function responseInterceptorConfig(response: AxiosResponse) {
  await network.endRequest(response);
  return response;
}

export function responseErrorConfig(failure: unknown) {
  if (isAxiosError(failure)) logInDevelopment(failure);
  return network.errorRequest(failure);
}
