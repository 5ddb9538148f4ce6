import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "../slots";

export const commonTexts = {
  dateTimePickerModalTitle: ({ showHeader }: SlotProps) => ({
    display: showHeader ? "flex" : "none",
  }),
  errorDialogBoxTitle: { fontSize: "lg", fontWeight: 400 },
  headerTitle: { fontSize: 18, lineHeight: 6, textAlign: "center" },
  LoginHeaderText: {},
  modalWrapper_headerText: { fontSize: 20 },
  OnboardingScreenTitleTextColor: { color: "role.body", fontWeight: 500 },
  sheetTitle: { fontSize: 20, lineHeight: 6, textAlign: "center" },
  successDialogDescText: { lineHeight: 4, _web: { lineHeight: null } },
  successDialogTitleText: { fontSize: "lg" },
  textAlignCenter: { textAlign: "center" },
  title: {},
  topPaddingText: { pt: 1 },
  topUnitHalfPaddingText: { pt: 0.5 },
  topUnitPaddingText: { pt: 1 },
} satisfies Slots;
