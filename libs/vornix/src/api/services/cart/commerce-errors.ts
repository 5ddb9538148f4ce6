import type { CommerceErrorBody, CommerceFault } from "../../errors/error-responses";

/** Puts a single record into a list, because the commerce server sends it without one. */
export const asList = <T>(value: T | T[] | null | undefined): T[] | null => {
  if (!value) return null;
  return Array.isArray(value) ? value : [value];
};

interface Carrier<Body> {
  errorResponse?: Body;
}

/** Returns the commerce server's error body. Its place differs between failures. */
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

/** Parses an error of the commerce server. Returns null if it has none of the known fields. */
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
