interface RefusalBody {
  /** The state of a social account, such as "The account is not linked". */
  profileStatus?: string;
  fault?: { faultDescription?: string };
}

/** Returns the body of the response to a rejected sign-in. */
export const refusalOf = (failure: unknown): RefusalBody =>
  (failure as { response?: { data?: RefusalBody } } | null)?.response?.data ?? {};
