/*
 * The state that the group's own web pages need: the root store, the stores with their models and
 * constants, and the interceptors that connect all requests to the network store.
 */
export {
  requestInterceptorConfig,
  responseErrorConfig,
  responseInterceptorConfig,
  setup,
} from "vornix/core/network/interceptors";
export * from "./state-helpers-barrel";
export * from "./stores-barrel";
