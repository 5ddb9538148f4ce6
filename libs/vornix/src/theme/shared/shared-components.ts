import { joinTables } from "vornix/foundation/join-tables";
import type { StyleRecord } from "vornix/ui/style/style-types";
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
import {
  checkboxes,
  fieldBase,
  fieldError,
  inputs,
  selects,
  spinners,
  switchBase,
} from "./controls";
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
import { borderRadiusValue } from "./slot-radii";
import type { Slots } from "./slots";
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

const borderRadius = { borderRadiusValue };

const kind = <Tables extends Slots[]>(baseStyle?: StyleRecord, ...slots: Tables) => ({
  baseStyle,
  variants: joinTables(...slots),
});

/**
 * Returns the styles that all brands share. Each call returns a new object, because `mergeBrand`
 * changes it. Some radii only repeat the UI kit's own, so that brands with square corners can
 * remove them.
 */
export const sharedComponents = () => ({
  Accordion: kind(accordionBase, accordions),
  AccordionDetails: kind(undefined, accordionDetails),
  AccordionSummary: kind(accordionSummaryBase, accordionSummaries),
  ActionsheetContent: kind(sheetBase, actionsheetContents),
  Alert: kind(undefined, borderRadius),
  Box: kind(undefined, boxes),
  Button: kind(
    { borderRadius: 8 },
    borderRadius,
    kitButtons,
    restaurantButtons,
    orderingButtons,
    accountButtons,
  ),
  Checkbox: kind({ borderRadius: 4 }, checkboxes),
  Divider: kind(undefined, dividers),
  FormControlErrorMessage: kind(fieldError),
  HStack: kind(undefined, rows),
  Image: kind(undefined, images),
  Input: kind(fieldBase, inputs),
  Menu: kind(undefined, borderRadius),
  ModalBody: kind(undefined, modalBodies),
  ModalContent: kind(modalBase, modalContents),
  ModalHeader: kind(undefined, modalHeaders),
  PopoverContent: kind(popoverBase, popoverContents),
  Pressable: kind(undefined, borderRadius, orderingPressables, visitPressables, accountPressables),
  Select: kind(fieldBase, selects),
  Spinner: kind(undefined, spinners),
  Stack: kind(undefined, stacks),
  Switch: kind(switchBase),
  Text: kind(
    undefined,
    accountTexts,
    cartTexts,
    checkInTexts,
    commonTexts,
    confirmationTexts,
    itemDetailsTexts,
    joinWaitlistTexts,
    locationsTexts,
    menuTexts,
    mobilePayTexts,
    orderHistoryTexts,
    orderSettingsTexts,
    paymentOptionsTexts,
    reservationsTexts,
    restaurantDetailsTexts,
    trackingTexts,
    waitlistTexts,
  ),
  TextArea: kind({ ...fieldBase, borderRadius: 4 }),
  Tooltip: kind(tooltipBase),
  VStack: kind(undefined, borderRadius),
  View: kind(undefined, views),
});
