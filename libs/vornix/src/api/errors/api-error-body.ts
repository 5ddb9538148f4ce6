/** The body of an error response from the group's services. */
export interface IAPIError {
  statusCode?: string | number;
  statusMessage?: string;
  errors?: { errorCode?: string; errorMessage?: string }[];
  unavailableItems?: unknown[];
}

export function isInterfaceIAPIError(value: unknown): value is IAPIError {
  return typeof value === "object" && value !== null && "errors" in value;
}
