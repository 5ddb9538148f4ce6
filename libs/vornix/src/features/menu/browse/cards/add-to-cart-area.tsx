import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { showDish } from "vornix/features/menu/show-dish";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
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
  /** Defaults to the brand's setting for the menu. */
  isRound?: boolean;
  /** The button's name in analytics. */
  dataLinkInfo?: string;
  /** Makes the button open the dish instead of adding it. */
  isMenuSearch?: boolean;
}

const greyed = { bg: "gray.300", color: "gray.600", _disabled: { opacity: 1 } } as const;

/** The button of a dish's card, or the text that replaces it. */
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
          {/* Lets the tooltip receive the press. */}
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
      // Lets the card receive the press.
      return (
        <Box pointerEvents="none">
          <CTAText text={refusalText(area)} />
        </Box>
      );
  }
});
