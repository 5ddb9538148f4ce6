interface ErrorBody {
  /** The state of a social account, such as "The account is not linked". */
  profileStatus?: string;
  fault?: { faultDescription?: string };
}

/** Returns the body of the response to a rejected sign-in. */
export const errorBodyOf = (failure: unknown): ErrorBody =>
  (failure as { response?: { data?: ErrorBody } } | null)?.response?.data ?? {};
