// @vitest-environment jsdom
import { NavigationContainer } from "@react-navigation/native";
import { fireEvent, screen } from "@testing-library/react";
import { useState } from "react";
import { expect, test, vi } from "vitest";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { LocationsTopTabsNavigation } from "./locations-top-tabs";

vi.mock("./restaurant-finder", () => ({ RestaurantFinder: () => null }));

const Tabs = () => (
  <NavigationContainer>
    <LocationsTopTabsNavigation />
  </NavigationContainer>
);

function Screens() {
  const [isCovered, setIsCovered] = useState(true);
  return (
    <>
      <Tabs />
      {isCovered && <Tabs />}
      <button aria-label="Back" onClick={() => setIsCovered(false)} type="button" />
    </>
  );
}

test("the tabs still list restaurants abroad after a search above them has closed", async () => {
  const { store } = await renderInMenu(<Screens />);
  const { orderSettingsModel: settings } = store;
  expect(settings.appShouldShowInternationalLocations).toBe(true);
  fireEvent.click(screen.getByRole("button", { name: "Back" }));
  expect(settings.appShouldShowInternationalLocations).toBe(true);
});
