/* The stores, the interceptors of the network store, and helpers, for the group's own web pages. */
export {
  requestInterceptorConfig,
  responseErrorConfig,
  responseInterceptorConfig,
  setup,
} from "vornix/core/network/interceptors";
export * from "./state-helpers-barrel";
export * from "./stores-barrel";
