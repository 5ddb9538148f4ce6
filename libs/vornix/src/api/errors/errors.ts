/* Everything that the API client offers under `Errors`. */
export * from "./api-error-body";
export * from "./delivery-error-codes";
export * from "./error-responses";
export * from "./partner-message";
export * from "./ui-error";
