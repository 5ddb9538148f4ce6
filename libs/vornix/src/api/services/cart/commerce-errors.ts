import type { CommerceErrorBody, CommerceFault } from "../../errors/error-responses";

/** The commerce server sends one record where there is one, and a list where there are more. */
export const asList = <T>(value: T | T[] | null | undefined): T[] | null => {
  if (!value) return null;
  return Array.isArray(value) ? value : [value];
};

interface Carrier<Body> {
  errorResponse?: Body;
}

/**
 * What the commerce server says of a failure, wherever the failure carries it: an answer with an
 * error status still has its body as it came.
 */
export function errorBodyOf<Body = CommerceErrorBody>(failure: unknown): Body | undefined {
  const { errorResponse, response } = (failure ?? {}) as Carrier<Body> & {
    response?: { data?: Body & Carrier<Body> };
  };
  return errorResponse || response?.data?.errorResponse || response?.data || undefined;
}

export interface CommerceErrors {
  faults: CommerceFault[] | null;
  unAvailableItems: { id?: string; displayName?: string }[] | null;
  formException: unknown[] | null;
  reconcileItems: unknown[] | null;
  errorDescriptionJson: string | null;
}

/** Reads a failure of the commerce server; null when it says nothing of the known kinds. */
export function parseErrors(failure: unknown): CommerceErrors | null {
  const body = errorBodyOf(failure);
  const errors = {
    faults: asList(body?.fault),
    unAvailableItems: asList(body?.unavailableItems) as CommerceErrors["unAvailableItems"],
    formException: asList(body?.form),
    reconcileItems: asList(body?.reconcileItemId),
    errorDescriptionJson: body?.errorDescriptionJson || null,
  };
  return Object.values(errors).some(Boolean) ? errors : null;
}

export const getFaultCodes = (failure: unknown) =>
  (asList(errorBodyOf(failure)?.fault) ?? []).map(
    (fault) => fault.faultCode || fault.faultDescription,
  );
