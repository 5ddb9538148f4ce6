import { observer } from "mobx-react-lite";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { appendProtocolToLink } from "vornix/foundation/links";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { moveOrderTo, openMenu } from "../../search/choose-restaurant";
import { usePageModel } from "../page-record";
import { ActionButton } from "./action-button";

/** The menu as a document, or the one to order from, for which the order moves to the restaurant. */
async function viewMenu(root: Root, restaurant: RestaurantDetails) {
  const { menuList, platformUtil, user } = root;
  const { restaurantName, restaurantNumber, actionButtonLinks, features } = restaurant;
  const document = actionButtonLinks?.restStaticMenuLink;
  if (document) return platformUtil.openLink(appendProtocolToLink(document));
  const type = user.sessionDetails?.orderContext?.orderTypeValue;
  if (type === ORDER_TYPES.ORDER_AHEAD && !features?.orderAheadEnabled) {
    const to = { restaurantName, restaurantNum: restaurantNumber };
    return menuList?.showSwitchToGoPopupForVM(to, () => openMenu(root));
  }
  if (await moveOrderTo(root, restaurantNumber)) openMenu(root);
}

export const ViewMenuBtn = observer(function ViewMenuBtn() {
  const root = useStore();
  const { selectedRestaurantInLocation: restaurant } = usePageModel();
  return (
    <ActionButton
      onPress={() => restaurant && viewMenu(root, restaurant)}
      trackedAs="menus sidebar cta"
    >
      {t("label.restdetails.actionbuttons.viewmenu", "View Menu")}
    </ActionButton>
  );
});
