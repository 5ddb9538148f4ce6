import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { askBeforePreOrder, beginPreOrder } from "vornix/features/orders/begin-pre-order";
import { appendProtocolToLink } from "vornix/foundation/links";
import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { LocationListItemButton } from "../card/location-list-item-button";

export interface OutletButtonsProps {
  item: ListedRestaurant;
  onRestaurantSelect: (
    atgRestaurantId: string | undefined,
    restaurantNumber: ListedRestaurant["restaurantNumber"],
    restaurant: ListedRestaurant,
  ) => void;
  /** If false, the first button is "VIEW MENU". */
  isSelectable?: boolean;
  /** Whether the choice is for a to-go order. */
  isForOrder?: boolean;
  /** "WINELIST" or "WINELOCKER" if the choice is for wines. */
  fromWine?: string;
  /** True if the guest chooses a restaurant for its waitlist. */
  statusFlagsShown?: boolean;
  isFormCreateAccountConfirmation?: boolean;
}

function selectLabel({ fromWine, isForOrder }: OutletButtonsProps) {
  if (fromWine) return fromWine === "WINELOCKER" ? "VIEW WINE LOCKER" : "VIEW WINE LIST";
  return isForOrder
    ? t("label.restdetails.actionbuttons.orderfromhere", "ORDER FROM HERE")
    : "SELECT";
}

const name = (button: string, text: string) =>
  t(`accessibility.button.preferred_location_outlet_location_item_${button}`, text);

const select = ({ item, onRestaurantSelect }: OutletButtonsProps) =>
  onRestaurantSelect(item.atgRestaurantId, item.restaurantNumber, item);

function viewMenu({ platformUtil }: Root, props: OutletButtonsProps) {
  const { item, statusFlagsShown } = props;
  const link = item.actionButtonLinks?.restStaticMenuLink;
  if (link && !statusFlagsShown) void platformUtil.openLink(appendProtocolToLink(link));
  select(props);
}

type Offers = Pick<OutletButtonsProps, "item" | "isSelectable" | "isFormCreateAccountConfirmation">;

const offersDelivery = ({ item, isSelectable }: Offers) =>
  isSelectable && item.features?.externalDeliveryEnabled;

const offersOrderAhead = ({ item, isFormCreateAccountConfirmation }: Offers) =>
  item.features?.orderAheadEnabled && !isFormCreateAccountConfirmation;

/** True if the restaurant has more than one button. */
export const hasFurtherButtons = (offers: Offers) =>
  offersDelivery(offers) || offersOrderAhead(offers);

const look = { minWidth: 24, px: 3, width: "auto" } as const;

/** The buttons of a restaurant on a screen to choose one. */
export function OutletButtons(props: OutletButtonsProps) {
  const { item, isSelectable } = props;
  const root = useStore();
  const { once, goBack } = useSubmitLock();
  function enterDeliveryAddress() {
    goBack();
    root.platformUtil.navigateToRoute("/delivery/togo-delivery-address");
  }
  async function orderAhead() {
    await beginPreOrder(root, { restaurantNum: item.restaurantNumber });
    goBack();
  }
  const selectName = name("select_button", "select restaurant");
  return (
    <HStack flexWrap="wrap" gap="8px">
      <LocationListItemButton
        buttonLabel={isSelectable ? selectLabel(props) : "VIEW MENU"}
        buttonProps={{ ...look, accessibilityLabel: `${selectName}, ${item.restaurantName}` }}
        onPressAction={() => (isSelectable ? select(props) : viewMenu(root, props))}
        textProps={{ color: "outletLocationItemButtonText" }}
      />
      {offersDelivery(props) && (
        <LocationListItemButton
          buttonLabel={t("label.restsearch.actionbuttons.externalDeliveryCTA", "Delivery")}
          buttonProps={{ ...look, accessibilityLabel: name("delivery_button", "Delivery") }}
          onPressAction={() => once(enterDeliveryAddress)}
          textProps={{ color: "outletLocationItemButtonText" }}
        />
      )}
      {offersOrderAhead(props) && (
        <LocationListItemButton
          buttonLabel="Order Ahead"
          buttonProps={{
            ...look,
            bg: "transparent",
            borderColor: "secondary.300",
            borderWidth: 1,
          }}
          onPressAction={() => askBeforePreOrder(root, () => once(orderAhead))}
          textProps={{ color: "secondary.300" }}
        />
      )}
    </HStack>
  );
}
