import { getEnvProps } from "vornix/foundation/environment";
import { t } from "vornix/foundation/texts";

export interface HeaderLink {
  label: string;
  link: string;
}

const menu = { label: "MENU", link: "/menu" };
const joinWaitlist = () => ({
  label: "JOIN WAITLIST",
  link: t("link.joinwaitlist.desktop", "/home?waitlist=true"),
});

/** The brands' own links for the header. `MobileHeader` receives them, but doesn't show them. */
const linksOf: Record<string, (() => HeaderLink[]) | undefined> = {
  PQ: () => [
    menu,
    { label: "ORDER NOW", link: "/order-online" },
    joinWaitlist(),
    { label: "CAREERS", link: getEnvProps().CAREERS_SITE_URL ?? "" },
  ],
  DZ: () => [{ label: "ORDER NOW", link: "/order-online" }, menu, joinWaitlist()],
  FW: () => [
    menu,
    { label: "ORDER ONLINE", link: "/order-online" },
    { label: "LOCATIONS", link: "/locations/location-search" },
  ],
};

export const headerLinks = (brand: string) => linksOf[brand]?.();
