import { observer } from "mobx-react-lite";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { appendProtocolToLink } from "vornix/foundation/links";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PlatformType } from "vornix/foundation/platform-type";
import { t } from "vornix/foundation/texts";
import { moveOrderTo, openMenu } from "../../search/choose-restaurant";
import { usePageModel } from "../use-page-model";
import { ActionButton } from "./action-button";

/** Returns the link to the menu document, unless the site itself has the restaurant's menu. */
function documentOf({ platformUtil }: Root, restaurant?: RestaurantDetails | null) {
  const { actionButtonLinks, features } = restaurant ?? {};
  const isOnSite = platformUtil.PLATFORM_TYPE !== PlatformType.APP && features?.onlineTogoEnabled;
  const link = isOnSite ? undefined : actionButtonLinks?.restStaticMenuLink;
  return link ? appendProtocolToLink(link) : undefined;
}

async function viewMenu(root: Root, restaurant: RestaurantDetails) {
  const { menuList, platformUtil, user } = root;
  const { restaurantName, restaurantNumber, features } = restaurant;
  const document = documentOf(root, restaurant);
  if (document) return platformUtil.openLink(document);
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
      href={documentOf(root, restaurant)}
      onPress={() => restaurant && viewMenu(root, restaurant)}
      trackedAs="menus sidebar cta"
    >
      {t("label.restdetails.actionbuttons.viewmenu", "View Menu")}
    </ActionButton>
  );
});
