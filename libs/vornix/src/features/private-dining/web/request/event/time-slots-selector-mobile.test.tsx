// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { TimeSlotsSelectorMobile } from "./time-slots-selector-mobile";

test("if the day's hours load while the sheet is open, only a time in them can be chosen", () => {
  const onTimeSlotSelect = vi.fn();
  const sheet = (times: string[]) => (
    <TimeSlotsSelectorMobile
      availableSlots={times}
      isOpen
      onClose={() => {}}
      onTimeSlotSelect={onTimeSlotSelect}
      selectedSlot="11:00 AM"
    />
  );
  const { rerender } = renderWidget(sheet(["11:00 AM", "11:30 AM"]));
  rerender(sheet(["4:00 PM", "4:30 PM"]));
  fireEvent.click(screen.getByText("CONFIRM"));
  expect(onTimeSlotSelect).toHaveBeenCalledWith("4:00 PM");
});
