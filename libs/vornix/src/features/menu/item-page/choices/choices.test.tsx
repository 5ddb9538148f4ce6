// @vitest-environment jsdom
import { act, fireEvent, screen, within } from "@testing-library/react";
import type { ScrollView } from "react-native";
import { expect, onTestFinished, test, vi } from "vitest";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { dishId } from "../../../../../../../sandbox/world/menu/catalogue";
import { renderInMenu } from "../../testing/render-in-menu";
import { DishChoices } from "../dish-choices";
import { submitDish } from "../order/submit-dish";
import { useScrollToMissingChoice } from "./use-scroll-to-missing-choice";

const choices = <DishChoices type="menu-details" />;

async function openDish(dish: string, configs: Record<string, string> = {}, page = choices) {
  const app = await renderInMenu(page);
  const { store } = app;
  const { menuDetailModel: model } = store;
  await act(async () => {
    await store.loadMenuDetail(dishId(dish));
    const attributes = app.root.common.appAttributes;
    model.setAppAttributesData({
      ...attributes,
      configs: { ...attributes?.configs, ...configs },
    } as never);
  });
  return { ...app, model };
}

const option = (name: string | RegExp) => screen.getByRole("checkbox", { name });
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
const isChecked = (name: string) => option(name).getAttribute("aria-checked") === "true";

test("an option opens its sheet, and is deselected if the sheet closes with a choice missing", async () => {
  const { model } = await openDish("lasagna");
  fireEvent.click(option("Soup"));
  press("close");
  expect(isChecked("Soup")).toBe(false);

  fireEvent.click(option("Soup"));
  fireEvent.click(option("Sausage & kale"));
  fireEvent.click(option("Minestrone"));
  press("close");
  expect(model.selectedIds).toContain("starter.soup.soup-kind:minestrone");
});

test("an option's collapsed choices expand if the dish is submitted while one is missing", async () => {
  const width = vi.spyOn(document.documentElement, "clientWidth", "get").mockReturnValue(1280);
  onTestFinished(() => width.mockRestore());
  fireEvent(window, new Event("resize"));
  const page = (
    <ThemeProvider platform="web" theme={{ colors: {} }}>
      {choices}
    </ThemeProvider>
  );
  const settings = { supportBottomSheetForModifiers: "false" };
  const { store } = await openDish("lasagna", settings, page);
  fireEvent.click(option("Soup"));
  for (const _ of "twice") {
    press("close");
    expect(screen.queryByRole("checkbox", { name: "Minestrone" })).toBeNull();
    await act(() => submitDish(store, "menu-details"));
    expect(option("Minestrone")).toBeTruthy();
    // The page resets the flag after scrolling to the missing choice.
    act(() => store.menuDetailModel.setShowValidations(false));
  }
  fireEvent.click(option("Minestrone"));
  expect(screen.queryByText("Oops! You forgot to add your soup")).toBeNull();
});

test("selecting an option with a mandatory and an optional group opens its sheet", async () => {
  await openDish("lasagna");
  fireEvent.click(option("Neither"));
  expect(screen.queryByRole("dialog")).toBeNull();
  fireEvent.click(option("House salad"));
  const sheet = within(screen.getByRole("dialog", { name: "House salad" }));
  const onions = sheet.getByRole("checkbox", { name: "Onions" });
  expect(onions.getAttribute("aria-checked")).toBe("true");
  fireEvent.click(onions);
  expect(onions.getAttribute("aria-checked")).toBe("false");
  expect(sheet.getByText("(House vinaigrette, No Onions)")).toBeTruthy();
});

test("an ingredient is checked until it is left out", async () => {
  const { model } = await openDish("fish-tacos");
  press("Made with");
  expect(isChecked("Onions")).toBe(true);
  fireEvent.click(option("Onions"));
  expect(isChecked("Onions")).toBe(false);
  expect(model.selectedIds).toEqual(["leave-out:no-onions"]);
});

test("a confirmed sheet keeps its option despite a missing choice, and the group shows an error", async () => {
  const { model } = await openDish("pork-chop", { supportBottomSheetForModifiers: "false" });
  fireEvent.click(option("Potatoes"));
  press("choices for Potatoes");
  press("choices for Baked");
  press("Confirm");
  expect(isChecked("Baked")).toBe(true);
  act(() => model.selectOptionBySelectedId("first-side.potatoes.potato-kind:baked", false));
  expect(screen.getAllByText("Oops! You forgot to add your potatoes")).toHaveLength(2);
});

test("the temperature slider selects and deselects by keyboard, and its top end changes nothing", async () => {
  const { model } = await openDish("ribeye");
  act(() => model.selectSKU(`${dishId("ribeye")}/8-oz`));
  const scale = screen.getByRole("slider", { name: "Temperature" });
  const chosen = () => model.selectedIds.find((id) => id.startsWith("temperature:"));
  for (const [key, temperature] of [
    ["ArrowUp", "temperature:well-done"],
    ["End", "temperature:well-done"],
    ["ArrowUp", "temperature:medium-well"],
    ["Home", undefined],
  ] as const) {
    fireEvent.keyDown(scale, { key });
    expect(chosen()).toBe(temperature);
  }
  fireEvent.click(screen.getByRole("radio", { name: "Rare" }));
  expect(chosen()).toBe("temperature:rare");
  expect(scale.getAttribute("aria-valuenow")).toBe("5");
});

const scrollTo = vi.fn();
const scroll = { current: { scrollTo } as unknown as ScrollView };
function ScrollingPage() {
  useScrollToMissingChoice("menu-details", scroll);
  return null;
}

test("each of two submits of a dish with a missing choice scrolls to that choice", async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const { store } = await renderInMenu(<ScrollingPage />);
  const { menuDetailModel: model } = store;
  await act(() => store.loadMenuDetail(dishId("lasagna")));
  model.selectOptionBySelectedId("starter:soup", true);
  model.setUpperSectionHeight(400);
  model.setConfigPropertyRefs("starter", 50);
  await vi.advanceTimersByTimeAsync(400);
  for (const pause of [700, 1500]) {
    void submitDish(store, "menu-details");
    await vi.advanceTimersByTimeAsync(pause);
  }
  expect(scrollTo.mock.calls).toEqual(Array(2).fill([{ y: 450, animated: true }]));
  expect(model.showValidations).toBe(false);
});
