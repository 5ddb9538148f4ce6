/*
 * Lays out the account menu as a column of cards below the guest's details. The parent supplies
 * the action of each card except the one for reservations, which calls the store itself. The
 * subtitles come from `useAccountSummary`, which also starts loading the reservations, while the
 * card for the preferred restaurant loads and reads its own data. Both hooks read the store during
 * render, so the components that call them are observers.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { MenuListItem } from "./menu-list-item";
import { useAccountSummary, usePreferredRestaurant } from "./use-account-summary";
import { UserInfoCard } from "./user-info-card";

interface MobileScreenProps {
  onUserInfoCardAction: () => void;
  onOrderHistoryAction: () => void;
  onPaymentOptionsAction: () => void;
  onOpenPreferredLocationAction: () => void;
  onDeleteAccountAction: () => void;
  onUserLogoutAction: () => void;
}

/** The menu of the guest's account. */
export const MobileScreen = observer(function MobileScreen(props: MobileScreenProps) {
  const { common } = useStore();
  // `orders` is null if there are orders or if they aren't known yet, so the card then has no
  // subtitle. `reservations` is false where the site has them switched off, which removes the
  // whole card. With none active it is the text "0 Upcoming", so the card stays.
  const { orders, reservations, cards } = useAccountSummary();
  return (
    <VStack pb={6}>
      <UserInfoCard onUserInfoCardAction={props.onUserInfoCardAction} />
      <VStack px={4} space={3}>
        <MenuListItem
          leftIconName="orders-history"
          onClick={props.onOrderHistoryAction}
          subTitle={orders}
          title={t("text.myaccount.orderhistory", "Order History")}
        />
        {reservations && (
          <MenuListItem
            leftIconName="my-reservation-brand"
            onClick={() => common.redirectToMyReservations()}
            subTitle={reservations}
            title={t("text.myaccount.myReservation", "My Reservations")}
          />
        )}
        <MenuListItem
          leftIconName="payment-options"
          onClick={props.onPaymentOptionsAction}
          subTitle={cards}
          title={t("text.myaccount.paymentoptions", "Payment and Gift Card Options")}
        />
        <PreferredLocationItem onClick={props.onOpenPreferredLocationAction} />
        <TrackComp dataLinkInfo="delete account cta">
          <DeleteAccountItem onPress={props.onDeleteAccountAction} />
        </TrackComp>
        <MenuListItem
          leftIconName="log-out-ma"
          onClick={props.onUserLogoutAction}
          title={t("text.myaccount.logout", "Log Out")}
        />
      </VStack>
    </VStack>
  );
});

/** Takes the press as `onPress`, which `TrackComp` needs to report it. */
const DeleteAccountItem = ({ onPress }: { onPress: () => void }) => (
  <MenuListItem
    leftIconName="button-remove-red"
    onClick={onPress}
    title={t("text.myaccount.deleteaccount", "Delete Account")}
  />
);

const PreferredLocationItem = observer(({ onClick }: { onClick: () => void }) => {
  // Has to stay above the early return below, because React needs the same hooks in the same order
  // on each render.
  const restaurant = usePreferredRestaurant();
  const { address, phoneDetail } = restaurant?.contactDetail ?? {};
  const title = t("text.myaccount.preferredlocation", "Preferred Location");
  const card = { leftIconName: "preferred-location-arrow", onClick, title } as const;
  // The ZIP code decides whether a location counts as selected. A restaurant without details or
  // without a ZIP code gets this text too.
  if (!address?.zipCode) return <MenuListItem {...card} subTitle="No Location Selected" />;
  // The ZIP code is cut to five characters below: "1 Main Street", "Orlando", "US" and
  // "32839-1234" become "1 Main Street, Orlando, US 32839".
  const { street1, city, country, zipCode } = address;
  return (
    <MenuListItem
      {...card}
      mobileNumber={formatPhoneNumber(phoneOfType(phoneDetail, "Primary")?.phoneNumber)}
      subText={`${[street1, city, country].join(", ")} ${String(zipCode).slice(0, 5)}`}
      subTitle={restaurant?.restaurantName}
    />
  );
});
