/*
 * All that the group's own web pages need of the state: the way to the root store, the stores,
 * their models and tables, and the steps that put the network store into every request.
 */
export {
  requestInterceptorConfig,
  responseErrorConfig,
  responseInterceptorConfig,
  setup,
} from "vornix/core/network/interceptors";
export * from "./state-helpers-barrel";
export * from "./stores-barrel";
