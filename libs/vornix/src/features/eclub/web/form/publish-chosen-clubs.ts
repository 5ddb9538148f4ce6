interface PublishedEvent {
  eventType?: string;
  brands?: string[];
}

/** Updates the clubs in the sign-up event that the page has published for analytics scripts. */
export function publishChosenClubs(clubs: readonly string[]) {
  const { digitalData } = globalThis as { digitalData?: { event?: PublishedEvent[] } };
  const signUp = digitalData?.event?.find(({ eventType }) => eventType === "eClubOptinComplete");
  if (signUp) signUp.brands = [...clubs];
}
