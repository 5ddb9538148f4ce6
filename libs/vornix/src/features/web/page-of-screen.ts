const pages: Readonly<Record<string, string | undefined>> = {
  "/JoinWaitlist": "/wait-list",
  "/WaitlistDetails": "/wait-list/confirmation",
  "/ReserveTable": "/reservations",
  "/PreferredLocation": "/locations/location-search",
  "/LocationChangeOverlay": "/locations/location-search",
};

/** Where a web page leads to when what it shares with the phone app names a screen of that. */
export const pageOfScreen = (path: string) => pages[path] ?? path;
