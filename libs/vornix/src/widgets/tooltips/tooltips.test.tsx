// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { renderWidget } from "../testing/render-widget";
import { CustomTooltipWrapper } from "./custom-tooltip-wrapper";

test("pressing a price opens its tooltip but not the dish, and the next press closes the tooltip", () => {
  const openDish = vi.fn();
  renderWidget(
    <Pressable accessible={false} onPress={openDish}>
      <CustomTooltipWrapper label="Prices vary">
        <Text>$12.99</Text>
      </CustomTooltipWrapper>
    </Pressable>,
  );
  fireEvent.click(screen.getByText("$12.99"));
  expect(screen.getByText("Prices vary")).toBeTruthy();
  fireEvent.click(screen.getByTestId("backdrop"));
  expect(screen.queryByText("Prices vary")).toBeNull();
  expect(openDish).not.toHaveBeenCalled();
});
