interface Tab {
  text?: string;
  icon: "home" | "location" | "menu" | "more" | "reserve-now";
}

const tabs: Record<string, Tab> = {
  Home: { text: "Home", icon: "home" },
  // The brand's rules contain this tab's text.
  MenuStack: { icon: "menu" },
  ReservationsWithTopTabs: { text: "Reservations", icon: "reserve-now" },
  Location: { text: "Locations", icon: "location" },
  More: { text: "More", icon: "more" },
};

export const determineTabBarText = (route: string, menuLabel?: string) =>
  route === "MenuStack" ? menuLabel : tabs[route]?.text;

export const determineIconAndFamily = (isFocused: boolean, route: string) =>
  tabs[route] && (`${tabs[route].icon}-${isFocused ? "active" : "inactive"}` as const);
