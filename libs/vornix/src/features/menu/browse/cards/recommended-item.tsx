import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { useStore } from "vornix/core/use-store";
import type { DecodedMenuItem } from "vornix/features/menu/listing/decoded-menu";
import { dishAddress, showDish } from "vornix/features/menu/show-dish";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Pressable } from "vornix/ui/elements/pressable";
import { type AddHandler, cardOf } from "./card-props";
import { DishCell } from "./dish-cell";
import { ListCard } from "./list-card";
import { MenuItemCard, type MenuItemCardProps } from "./menu-item-card";
import { SmartRecommendationCard } from "./smart-recommendation-card";

type RecommendationSource = "upsell-recommendation" | "frequently-order" | "smart-recommendations";

export interface RecommendationRowProps {
  from?: RecommendationSource;
  isMenuSearch?: boolean;
  /** Renders the row as a carousel of `SmartRecommendationCard`s. */
  showCarousel?: boolean;
  recommendedInMenuDetails?: boolean;
  /** The navigator of a dish's page, so that the recommended dish opens on top of it. */
  navigation?: { push(name: string, params: object): void };
  /** Closes the dialog or the search that contains the row. */
  onClose?: () => void;
}

interface RecommendedItemProps extends RecommendationRowProps {
  item: DecodedMenuItem;
  index: number;
  /** The card for wide windows. It replaces `MenuItemCard`. */
  WideCard?: ComponentType<MenuItemCardProps>;
}

/** The card of a dish in a row of recommendations. */
export const RecommendedItem = observer(function RecommendedItem(props: RecommendedItemProps) {
  const { item, index, from, isMenuSearch, showCarousel, navigation, onClose } = props;
  const { recommendedInMenuDetails, WideCard } = props;
  const { platformUtil, winWidth = 0 } = useStore();
  const menuList = useMenuList();
  const { menuListModel, searchModel } = menuList;
  const { id, slug, isSimpleProduct } = item;

  function open() {
    onClose?.();
    if (navigation && !isMenuSearch) {
      navigation.push("MenuDetails", { slug });
      return;
    }
    showDish(platformUtil, slug);
    searchModel.showSearchModal = false;
  }
  const add: AddHandler = () =>
    inBackground(menuList.addRecommendedItemToCart(id, isSimpleProduct, from));

  const isUpsell = from === "upsell-recommendation";
  const card = {
    ...cardOf(item),
    displayPrice: menuListModel.showFormattedPrice(item.displayPrice) ?? "",
    isSuggested: false,
    loading: menuListModel.currentAddToCartLoadingItemID === id,
    addButtonText: !isUpsell ? "Add" : isSimpleProduct ? "ADD" : "ADD & CUSTOMIZE",
    isImageDisplayed: menuListModel.isImageDisplayed,
    hideCalorieDetails: menuListModel.hideCalorieOnMenuList,
  };
  const cell = {
    name: item.name,
    href: dishAddress(slug) + (isUpsell ? "?fromRecomm=true" : ""),
    trackedAs: `recommended menu item ${item.name}`,
    onLeave: onClose,
    onPress: open,
  };
  if (showCarousel) {
    const addAndClose: AddHandler = (...dish) => {
      add(...dish);
      if (isSimpleProduct) onClose?.();
    };
    return (
      <DishCell {...cell} nativeID={`Card_${index + 1}`} width="210px">
        <SmartRecommendationCard
          {...card}
          onAddBtnPress={addAndClose}
          showCalorieDetails={menuListModel.showCalorieDetailsInMenuList}
        />
      </DishCell>
    );
  }
  if (!isUpsell && !menuListModel.isGridView) {
    return (
      <Pressable
        accessible={false}
        onPress={open}
        width={`${winWidth - 50}px`}
        _web={{ maxWidth: "400px" }}
      >
        <ListCard
          {...card}
          displayPrice={item.displayPrice}
          from={from}
          onAddBtnPress={add}
          onLeave={onClose}
          onPress={open}
          recommendedInMenuDetails={recommendedInMenuDetails}
          showCircularAddToCartButton={menuListModel.showCircularAddToCartButton}
          winePairingIds={undefined}
        />
      </Pressable>
    );
  }
  const Card = WideCard ?? MenuItemCard;
  const width = { base: "160px", md: WideCard ? "516px" : "210px" };
  return (
    <DishCell {...cell} width="160px" _web={{ width }}>
      <Card
        {...card}
        fromRecommendationsSlider
        inMobileView
        isMenuSearch={isMenuSearch}
        isRecommended={isUpsell}
        onAddBtnPress={isMenuSearch ? open : add}
        recommendedInMenuDetails={recommendedInMenuDetails}
        showCalorieDetails={!menuList.isApp && menuListModel.showCalorieDetailsInMenuList}
      />
    </DishCell>
  );
});
