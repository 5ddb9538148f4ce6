// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { observer } from "mobx-react-lite";
import { expect, test, vi } from "vitest";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { restaurantsOf } from "../../../../../../../sandbox/world/restaurants";
import { renderInMenu } from "../../testing/render-in-menu";
import { MenuRowView } from "./menu-row-view";
import { useMenuRows } from "./use-menu-rows";

const HappyHour = observer(function HappyHour() {
  const rows = useMenuRows();
  const place = useMenuList().menuListModel.categories.findIndex(
    ({ slug }) => slug === "happy-hour",
  );
  return rows
    .filter(({ categoryIndex }) => categoryIndex === place)
    .map((row) => <MenuRowView isInView key={row.key} row={row} />);
});

test.each(["MQ", "NQ", "A38"] as const)(
  "%s: the happy hour section lists its times by day, and links to its page",
  async (brand) => {
    const restaurant = String(restaurantsOf(brand)[0].number);
    const { root, view } = await renderInMenu(<HappyHour />, { brand, restaurant });
    const open = vi.spyOn(root.platformUtil, "openLink").mockResolvedValue(undefined as never);
    expect(view.container.textContent).toMatch(/Monday from 03:00 PM - 06:00 PM\nTuesday/);
    fireEvent.click(screen.getByRole("link"));
    expect(open.mock.lastCall?.[0]).toContain(`/happy-hour/fl/orlando-restaurant/${restaurant}`);
  },
);
