import type { BrandPages } from "../page-slots";

export const pages = {
  texts: {
    desktopBreadcrumbVariant: { fontWeight: 400 },
    desktopLastBreadcrumbVariant: { fontWeight: 300 },
    eClub_newsTextHeading: { color: "secondary.200" },
  },
} satisfies BrandPages;
