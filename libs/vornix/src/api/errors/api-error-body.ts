/** How the group's services answer a failure, with an HTTP error status. */
export interface IAPIError {
  statusCode?: string | number;
  statusMessage?: string;
  errors?: { errorCode?: string; errorMessage?: string }[];
  unavailableItems?: unknown[];
}

export function isInterfaceIAPIError(value: unknown): value is IAPIError {
  return typeof value === "object" && value !== null && "errors" in value;
}
