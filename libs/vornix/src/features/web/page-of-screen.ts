const pages: Readonly<Record<string, string | undefined>> = {
  "/JoinWaitlist": "/wait-list",
  "/WaitlistDetails": "/wait-list/confirmation",
  "/ReserveTable": "/reservations",
  "/PreferredLocation": "/locations/location-search",
  "/LocationChangeOverlay": "/locations/location-search",
};

/** Returns the site's path for these screens of the phone app, and other paths unchanged. */
export const pageOfScreen = (path: string) => pages[path] ?? path;
