import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "../slots";

const centered = { alignItems: "center", justifyContent: "center" } satisfies StyleRecord;

export const visitPressables = {
  joinWaitlist_CTA_Cancel_Button: {
    ...centered,
    borderColor: "amenitiesActionButtonsColor",
    borderRadius: 8,
    borderWidth: 1,
    my: "7px",
    px: { lg: 24 },
    py: 4,
    _web: { my: null },
  },
  joinWaitlist_CTA_JW_Button: ({ disabled }: SlotProps) => {
    const fill = disabled ? "#DADADA" : "secondary.300";
    return {
      ...centered,
      bg: fill,
      borderColor: fill,
      borderRadius: 8,
      borderWidth: 1,
      my: "7px",
      px: { lg: 20 },
      py: 4,
      _web: { my: null },
    };
  },
  joinWaitlist_Guests_Number_Container: ({ selected }: SlotProps) => ({
    ...centered,
    bg: selected ? "secondary.300" : "white",
    borderColor: selected ? "secondary.300" : "role.line",
    borderRadius: 6,
    borderWidth: 1,
    height: { base: "40px", lg: "51px" },
    shadow: selected ? 8 : undefined,
    width: { base: "44px", lg: "56px" },
  }),
  jwcPreOrderBtn: {
    bg: { base: "secondary.300", lg: "white" },
    borderRadius: { base: 8, lg: 12 },
    mx: 2,
    px: 5,
    py: 4,
  },
  qualityStoryBtnCta: { bg: "white", borderRadius: { base: 8, lg: 12 }, mx: 2, px: 5, py: 4 },
  reservationAvailableTimeSlotBtn: {
    ...centered,
    borderColor: "reservationBorderColor",
    borderRadius: 6,
    borderWidth: 1,
    mx: 2,
    px: 4,
    py: 3,
  },
  reservationConfBackHomeBtn: {
    ...centered,
    borderColor: "secondary.300",
    borderRadius: 8,
    borderWidth: 1,
    height: 12,
    mb: 30,
    mt: 5,
    mx: 5,
    px: 5,
  },
  reservationLocationSelectionBtn: {
    ...centered,
    bg: "secondary.300",
    borderRadius: 6,
    px: 10,
    _text: { color: "white" },
  },
  reservationPickerBtn: {
    ...centered,
    borderRadius: 4,
    flexGrow: 1,
    flexShrink: 1,
    mx: 1.5,
    py: 2,
  },
  reservationSelectGuestBtn: {
    borderColor: "reservationBorderColor",
    borderRadius: 6,
    borderWidth: 1,
    mx: 1.5,
    px: 5,
    py: 3,
  },
} satisfies Slots;
