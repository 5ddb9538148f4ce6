interface PublishedEvent {
  eventType?: string;
  brands?: string[];
}

/** Corrects what the page has published of the guest's sign-up, for the scripts that read it there. */
export function tellChosenClubs(clubs: readonly string[]) {
  const { digitalData } = globalThis as { digitalData?: { event?: PublishedEvent[] } };
  const signUp = digitalData?.event?.find(({ eventType }) => eventType === "eClubOptinComplete");
  if (signUp) signUp.brands = [...clubs];
}
