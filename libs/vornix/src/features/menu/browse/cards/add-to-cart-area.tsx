import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { showDish } from "vornix/features/menu/show-dish";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { noOnlineOrders, takesOnlineOrders } from "vornix/features/restaurants/online-orders";
import { Box } from "vornix/ui/elements/box";
import { Tooltip } from "vornix/ui/overlay/tooltip";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { addAreaOf, refusalText } from "./add-area";
import { AddButton } from "./add-buttons";
import type { AddHandler, DishOnCard } from "./card-props";
import { CTAText } from "./cta-text";
import { PressGuard } from "./press-guard";

export interface AddToCartAreaProps extends DishOnCard {
  onAddBtnPress?: AddHandler;
  loading?: boolean;
  addButtonText?: string;
  /** How the brand draws the button here. */
  isRound?: boolean;
  /** Names the button in the reports on presses. */
  dataLinkInfo?: string;
  /** The card is a result of the menu's search: its button opens the dish. */
  isMenuSearch?: boolean;
}

const greyed = { bg: "gray.300", color: "gray.600", _disabled: { opacity: 1 } } as const;

/** The way to add the dish of a card, or the reason why there is none. */
export const AddToCartArea = observer(function AddToCartArea(props: AddToCartAreaProps) {
  const { id, slug, menuItemName, isSimpleProduct, isAlcohol, onAddBtnPress, loading } = props;
  const { platformUtil } = useStore();
  const { menuListModel, orderSettingsModel, searchModel } = useMenuList();
  const { currentRestaurant, currentRestaurantId } = orderSettingsModel;
  const { isDineinOrder, isMenuListingAddCTARound } = menuListModel;
  const { isRound = isMenuListingAddCTARound, dataLinkInfo = "menu item card | add" } = props;
  const isOnline = takesOnlineOrders(currentRestaurant);
  const button = { dish: menuItemName, testID: id, text: props.addButtonText };

  const add = () => {
    if (!loading) onAddBtnPress?.(isSimpleProduct, id, slug);
  };
  const open = () => {
    showDish(platformUtil, slug);
    searchModel.showSearchModal = false;
    searchModel.searchText = "";
  };

  const area = addAreaOf(props, { isDineinOrder, isOnline, isMenuSearch: props.isMenuSearch });
  switch (area) {
    case "add":
      return (
        <TrackComp dataLinkInfo={dataLinkInfo}>
          <AddButton isLoading={loading} isRound={isRound} onPress={add} {...button} />
        </TrackComp>
      );
    case "open":
      return <AddButton onPress={open} {...button} />;
    case "blocked": {
      const reason = currentRestaurantId
        ? props.toolTipMessage || noOnlineOrders()
        : "Please select a location";
      return (
        <Tooltip hasArrow label={reason} openDelay={100}>
          {/* The press goes to what explains it. */}
          <Box pointerEvents="none">
            <AddButton isDisabled isRound={isRound} {...button} {...(isAlcohol && greyed)} />
          </Box>
        </Tooltip>
      );
    }
    case "unavailable":
      return (
        <PressGuard>
          <CTAText text={refusalText(area)} />
        </PressGuard>
      );
    default:
      // A press on it opens the dish, as on the rest of the card.
      return (
        <Box pointerEvents="none">
          <CTAText text={refusalText(area)} />
        </Box>
      );
  }
});
