import {
  accordionBase,
  accordionDetails,
  accordionSummaries,
  accordionSummaryBase,
  accordions,
} from "./accordions";
import { boxes } from "./boxes";
import { accountButtons } from "./buttons/account";
import { kitButtons } from "./buttons/kit-buttons";
import { orderingButtons } from "./buttons/ordering";
import { restaurantButtons } from "./buttons/restaurants";
import { dividers, rows, stacks, views } from "./containers";
import { checkboxes, fieldBase, inputs, selects, spinners, switchBase } from "./controls";
import { images } from "./images";
import {
  actionsheetContents,
  modalBase,
  modalBodies,
  modalContents,
  modalHeaders,
  popoverBase,
  popoverContents,
  sheetBase,
  tooltipBase,
} from "./overlays";
import { accountPressables } from "./pressables/account";
import { orderingPressables } from "./pressables/ordering";
import { visitPressables } from "./pressables/visits";
import { privateDiningButtons, privateDiningPopovers, privateDiningTexts } from "./private-dining";
import { borderRadiusValue } from "./slot-radii";
import { accountTexts } from "./text/account";
import { cartTexts } from "./text/cart";
import { checkInTexts } from "./text/check-in";
import { commonTexts } from "./text/common";
import { confirmationTexts } from "./text/confirmation";
import { itemDetailsTexts } from "./text/item-details";
import { joinWaitlistTexts } from "./text/join-waitlist";
import { locationsTexts } from "./text/locations";
import { menuTexts } from "./text/menu";
import { mobilePayTexts } from "./text/mobile-pay";
import { orderHistoryTexts } from "./text/order-history";
import { orderSettingsTexts } from "./text/order-settings";
import { paymentOptionsTexts } from "./text/payment-options";
import { reservationsTexts } from "./text/reservations";
import { restaurantDetailsTexts } from "./text/restaurant-details";
import { trackingTexts } from "./text/tracking";
import { waitlistTexts } from "./text/waitlist";
import { webPageTexts } from "./text/web-pages";

/**
 * The slots that every brand starts from, by the kind of element they style. A brand lays its own
 * over them; a slot of the same name replaces the one here whole. Corners stand here although the
 * kit would round them by itself, so that a brand can have them square.
 */
export const sharedComponents = {
  Accordion: { baseStyle: accordionBase, variants: accordions },
  AccordionDetails: { variants: accordionDetails },
  AccordionSummary: { baseStyle: accordionSummaryBase, variants: accordionSummaries },
  ActionsheetContent: {
    baseStyle: sheetBase,
    variants: actionsheetContents,
  },
  Alert: { variants: { borderRadiusValue } },
  Box: { variants: boxes },
  Button: {
    baseStyle: { borderRadius: 8 },
    variants: {
      borderRadiusValue,
      ...kitButtons,
      ...restaurantButtons,
      ...orderingButtons,
      ...accountButtons,
      ...privateDiningButtons,
    },
  },
  Checkbox: { variants: checkboxes },
  Divider: { variants: dividers },
  HStack: { variants: rows },
  Image: { variants: images },
  Input: { baseStyle: fieldBase, variants: inputs },
  Menu: { variants: { borderRadiusValue } },
  ModalBody: { variants: modalBodies },
  ModalContent: { baseStyle: modalBase, variants: modalContents },
  ModalHeader: { variants: modalHeaders },
  PopoverContent: {
    baseStyle: popoverBase,
    variants: { ...popoverContents, ...privateDiningPopovers },
  },
  Pressable: {
    variants: {
      borderRadiusValue,
      ...orderingPressables,
      ...visitPressables,
      ...accountPressables,
    },
  },
  Select: { baseStyle: fieldBase, variants: selects },
  Spinner: { variants: spinners },
  Stack: { variants: stacks },
  Switch: { baseStyle: switchBase },
  Text: {
    variants: {
      ...accountTexts,
      ...cartTexts,
      ...checkInTexts,
      ...commonTexts,
      ...confirmationTexts,
      ...itemDetailsTexts,
      ...joinWaitlistTexts,
      ...locationsTexts,
      ...menuTexts,
      ...mobilePayTexts,
      ...orderHistoryTexts,
      ...orderSettingsTexts,
      ...paymentOptionsTexts,
      ...privateDiningTexts,
      ...reservationsTexts,
      ...restaurantDetailsTexts,
      ...trackingTexts,
      ...waitlistTexts,
      ...webPageTexts,
    },
  },
  TextArea: { baseStyle: { ...fieldBase, borderRadius: 4 } },
  Tooltip: { baseStyle: tooltipBase },
  VStack: { variants: { borderRadiusValue } },
  View: { variants: views },
};
