/*
 * Renders links to the account's sections, along with rows for reservations, deleting the account
 * and logging out. The current section comes in as `tab` and marks its own link. The smaller texts
 * come from hooks that summarise the guest's data and the preferred restaurant. Sections have an
 * address, whereas the other rows run a handler that goes through the stores.
 */
import { observer } from "mobx-react-lite";
import { publicLinks } from "vornix/api/public-links";
import { useStore } from "vornix/core/use-store";
import { startCase } from "vornix/features/restaurants/search/by-state/state-select";
import { MyAccountTabs } from "vornix/foundation/my-account";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { MenuListItem } from "../menu/menu-list-item";
import { useAccountSummary, usePreferredRestaurant } from "../menu/use-account-summary";
import { accountPath } from "./paths";

const { ACCOUNT_PROFILE, ORDER_HISTORY, PAYMENT_OPTIONS, PREFERRED_LOCATION } = MyAccountTabs;

/** The menu of the account's sections, with buttons to log out and to delete the account. */
export const SectionMenu = observer(function SectionMenu({ tab }: { tab: MyAccountTabs }) {
  const { common, platformUtil, user } = useStore();
  // The row for reservations is left out when its text is falsy. The rows for orders and cards
  // stay even without a text.
  const { orders, reservations, cards } = useAccountSummary();
  // Spread into a row, this gives it an address and marks it if it leads to the current section.
  // With `tab` on the order history, `isActive` is true for that row and false for the other
  // sections.
  const section = (to: MyAccountTabs) => ({ href: accountPath(to), isActive: tab === to });
  return (
    <VStack role="navigation" space={3} width={{ base: "260px", lg: "340px" }}>
      <MenuListItem
        {...section(ACCOUNT_PROFILE)}
        leftIconName="profile-user"
        title={t("text.myaccount.profileinformation", "Profile Information")}
      />
      <MenuListItem
        {...section(ORDER_HISTORY)}
        leftIconName="orders-history"
        subTitle={orders}
        title={t("text.myaccount.orderhistory", "Order History")}
      />
      {reservations ? (
        <MenuListItem
          leftIconName="my-reservation-brand"
          onClick={() => common.redirectToMyReservations()}
          subTitle={reservations}
          title={t("text.myaccount.myReservation", "My Reservations")}
        />
      ) : null}
      <MenuListItem
        {...section(PAYMENT_OPTIONS)}
        leftIconName="payment-options"
        subTitle={cards}
        title={t("text.myaccount.paymentoptions", "Payment and Gift \nCard Options")}
      />
      <MenuListItem
        {...section(PREFERRED_LOCATION)}
        {...usePlace()}
        leftIconName="preferred-location-arrow"
        title={t("text.myaccount.preferredlocation", "Preferred Location")}
      />
      <MenuListItem
        leftIconName="button-remove-red"
        onClick={() => platformUtil.redirectToURL(publicLinks.deleteAccount)}
        title={t("text.myaccount.deleteaccount", "Delete Account")}
      />
      <MenuListItem
        leftIconName="log-out-ma"
        onClick={() => void user.logout()}
        title={t("text.myaccount.logout", "Log Out")}
      />
    </VStack>
  );
});

/** Returns the texts for the preferred restaurant. */
function usePlace() {
  // `SectionMenu` calls this within its JSX. The call must stay unconditional there, because it
  // runs a hook.
  const restaurant = usePreferredRestaurant();
  const { street1, city, stateName, zipCode } = restaurant?.contactDetail?.address ?? {};
  // A restaurant without a zip code counts as not chosen, even if it has a name.
  if (!zipCode) return { subTitle: "No Location Selected" };
  // `String` lets the zip code be a number, and the cut drops an extension: 123456789 becomes
  // 12345.
  return {
    subTitle: restaurant?.restaurantName,
    subText: `${street1},`,
    subText2: `${city}, ${startCase(stateName ?? "")} ${String(zipCode).slice(0, 5)}`,
  };
}
