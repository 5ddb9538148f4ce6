// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { dishId } from "../../../../../../../sandbox/world/menu/catalogue";
import { renderInMenu } from "../../testing/render-in-menu";
import { MenuSummary } from "../menu-summary";

const { drawn } = vi.hoisted(() => ({ drawn: [] as string[] }));
vi.mock("./options/option-press", async (load) => {
  const { OptionPress } = await load<typeof import("./options/option-press")>();
  return {
    OptionPress: (props: Parameters<typeof OptionPress>[0]) => {
      drawn.push(String(props.option.name));
      return OptionPress(props);
    },
  };
});
vi.mock("./groups/accordion", async (load) => {
  const { Accordion } = await load<typeof import("./groups/accordion")>();
  return {
    Accordion: (props: Parameters<typeof Accordion>[0]) => {
      drawn.push(`${props.name}:`);
      return Accordion(props);
    },
  };
});

beforeEach(() => void drawn.splice(0));

test("selecting an option re-renders only its group and the options that change", async () => {
  const id = dishId("lasagna");
  const { store } = await renderInMenu(<MenuSummary menuId={id} />);
  await act(() => store.loadMenuDetail(id));
  expect(drawn.length).toBeGreaterThan(9);

  // The dish reloads whenever its page comes to the front.
  drawn.splice(0);
  await act(() => store.loadMenuDetail(id));
  expect(drawn).toEqual([]);

  fireEvent.click(screen.getByRole("checkbox", { name: /Alfredo/ }));
  expect(drawn.sort()).toEqual(["Alfredo", "Marinara", "Sauce:"]);
});
