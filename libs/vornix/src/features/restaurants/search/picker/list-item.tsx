import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { showPage } from "../choose-restaurant";
import { ChoiceRow, isOfPartner } from "./choice-row";

interface ListItemProps {
  item: ListedRestaurant;
  onRestaurantSelect: (restaurant: ListedRestaurant) => void;
  isFromEclub?: boolean;
}

function openPage(root: Root, restaurant: ListedRestaurant) {
  const { reservation } = root;
  if (reservation) reservation.reservationModel.isChangeLocationModalOpen = false;
  showPage(root, restaurant);
}

/** A restaurant in the picker. Selecting a partner's restaurant may open its page instead. */
export function ListItem({ item, onRestaurantSelect, isFromEclub }: ListItemProps) {
  const root = useStore();
  const isFromContactUs = root.menuList?.orderSettingsModel.isFromContactUsPage;
  const isChosenHere = !isOfPartner(item) || isFromEclub || isFromContactUs;
  const open = () => openPage(root, item);
  return (
    <ChoiceRow
      openPage={open}
      restaurant={item}
      select={isChosenHere ? () => onRestaurantSelect(item) : open}
    />
  );
}
