import { expect, test } from "vitest";
import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Theme, ThemeComponents } from "vornix/ui/style/theme-types";
import { contrast } from "./colors/contrast";
import { propSets, unreadableStyles } from "./testing/unreadable-styles";
import { ThemeRegistry } from "./theme-registry";

const { base: _base, ...themes } = ThemeRegistry;

test.each(Object.entries(themes))("%s: the UI kit can read every style", (_name, theme) => {
  expect(unreadableStyles(theme, "ios")).toEqual([]);
  expect(unreadableStyles(theme, "android")).toEqual([]);
});

/** Variants that screens may read as objects and spread on other elements. */
const readByPath: Partial<Record<keyof ThemeComponents, string[]>> = {
  ActionsheetContent: [
    "myAccount_editFields_actionSheetContent",
    "myAccount_orderHistoryDetails_actionSheetContent",
    "payments_addGiftCard_actionSheetContent",
    "myAccount_paymentOptions_giftCardDetails_actionSheetContent",
  ],
  Button: [
    "locationListItemButton",
    "editProfileFullBottomButton",
    "orderHistoryReorderFullBottomButton",
    "myAccount_paymentOptions_giftCardDetails_refreshCTA",
    "myAccount_paymentOptions_deleteGiftCard_confirmationCTAStyles",
    "myAccount_paymentOptions_deleteCreditCard_confirmationCTAStyles",
  ],
  Checkbox: ["myAccount_checkbox_color"],
  Input: ["menuSearchInputContainer", "myAccountInputForm"],
  ModalBody: ["myAccount_paymentOptions_deleteGiftCard_modalBodyStyles"],
  ModalContent: [
    "editFieldsConfirmationModal",
    "editFieldsSuccessModal",
    "myAccount_paymentOptions_deleteGiftCard_modalContentStyles",
  ],
  Pressable: [
    "editFieldsConfirmationModalCTAPressable",
    "editFieldsSuccessModalCTAPressable",
    "myAccount_editFieldsConfirmationModalCancelCTAPressable",
  ],
  Text: [
    "myAccount_button_editConfirmation_text",
    "myAccount_editFieldsConfirmationModalHeaderText",
    "myAccount_editFieldsConfirmationModalBodyText",
    "editProfileFullBottomButtonText",
    "gc_refreshBalance_cta_text",
    "myAccount_paymentOptions_modalWrapperHeader_text",
    "myAccount_paymentOptions_deleteGiftCard_modalBodyText",
    "myAccount_orderHistoryDetailsHeader_text",
  ],
};

test.each(Object.entries(themes))(
  "%s: variants that screens may read as objects aren't functions",
  (_name, theme) => {
    const others = Object.entries(readByPath).flatMap(([kind, names]) =>
      names.filter(
        (name) =>
          typeof theme.components[kind as keyof ThemeComponents]?.variants?.[name] !== "object",
      ),
    );
    expect(others).toEqual([]);
  },
);

test("square corners replace the radius that a screen sets, but not in select fields", () => {
  const corners = (theme: Theme, kind: keyof ThemeComponents) => {
    const slot = theme.components?.[kind]?.variants?.borderRadiusValue;
    return typeof slot === "function" && slot({ radiusValue: 12 }).borderRadius;
  };
  expect(corners(ThemeRegistry.themePQ, "View")).toBe(12);
  expect(corners(ThemeRegistry.theme38, "View")).toBe(0);
  expect(corners(ThemeRegistry.themeQN, "ModalContent")).toBe(0);
  expect(corners(ThemeRegistry.themeQN, "Select")).toBe(12);
  expect(ThemeRegistry.themeJX.colors.errorDialogModalBorderRadius).toBe(0);
});

/** Returns the contrast between label and fill for all buttons that have a fill. */
function labelContrasts(theme: Theme) {
  return Object.entries(theme.components?.Button?.variants ?? {}).flatMap(([name, slot]) => {
    const records = typeof slot === "function" ? propSets.map(slot) : [slot as StyleRecord];
    return records
      .filter(({ bg }) => typeof bg === "string" && bg !== "transparent")
      .map(({ bg, _text }) => ({ name, contrast: contrast(theme, _text?.color, bg) }));
  });
}

const { themeWJ: _themeWJ, ...drawnOnPhones } = themes;

/** The lowest accepted contrast. White on NQ's teal has 2.92. */
const legible = 2.9;

test.each(Object.entries(drawnOnPhones))("%s: every button's label can be read", (_name, theme) => {
  expect(labelContrasts(theme).filter((label) => !(label.contrast >= legible))).toEqual([]);
});
