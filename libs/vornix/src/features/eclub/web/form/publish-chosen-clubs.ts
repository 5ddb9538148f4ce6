interface PublishedEvent {
  eventType?: string;
  brands?: string[];
}

/** Updates the clubs of the sign-up event in the global `digitalData`. */
export function publishChosenClubs(clubs: readonly string[]) {
  const { digitalData } = globalThis as { digitalData?: { event?: PublishedEvent[] } };
  const signUp = digitalData?.event?.find(({ eventType }) => eventType === "eClubOptinComplete");
  if (signUp) signUp.brands = [...clubs];
}
