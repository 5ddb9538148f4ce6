interface RefusalBody {
  /** What the services know of a social account. */
  profileStatus?: string;
  fault?: { faultDescription?: string };
}

/** What the services say of a sign-in that they refused. */
export const refusalOf = (failure: unknown): RefusalBody =>
  (failure as { response?: { data?: RefusalBody } } | null)?.response?.data ?? {};
