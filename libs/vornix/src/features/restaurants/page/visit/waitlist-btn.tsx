import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { isValidThirdPartyLink } from "vornix/foundation/links";
import { t } from "vornix/foundation/texts";
import { openWaitlist } from "../go-to";
import { usePageModel } from "../use-page-model";
import { VisitButton } from "./visit-button";

/** The button to join the waitlist, which may be on another site. */
export const WaitlistBtn = observer(function WaitlistBtn(props: {
  joinWaitlistHandler?: () => unknown;
}) {
  const root = useStore();
  const { menuList, platformUtil } = root;
  const model = usePageModel();
  const isDisabled = model.isWaitlistSectionButtonDisabled;
  const { selectedRestaurantInLocation: restaurant } = model;
  const { actionButtonLinks, features, restaurantName = "" } = restaurant ?? {};
  const { joinWaitlistHandler = () => restaurant && openWaitlist(root, restaurant) } = props;
  function join() {
    const link = actionButtonLinks?.thirdPartyWLLink;
    if (link && features?.franchiseLocation && isValidThirdPartyLink(link)) {
      return platformUtil.openLink(link);
    }
    if (!menuList?.menuListModel.isDineinOrder || features?.orderAheadEnabled) {
      return joinWaitlistHandler();
    }
    return menuList.showSwitchToGoPopupForJW(restaurantName, joinWaitlistHandler);
  }
  return (
    <VisitButton
      disabled={isDisabled}
      onPress={join}
      trackedAs={isDisabled ? undefined : "join wait list rdp cta"}
    >
      {t("label.restdetails.waitlist.joinwaitlist", "Join Waitlist")}
    </VisitButton>
  );
});
