import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { isSwitchedOn } from "vornix/foundation/switches";
import { t } from "vornix/foundation/texts";
import { getWaitlistButtonLabel } from "vornix/foundation/waitlist-choice";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsBrief } from "../use-is-brief";
import { useIsByState } from "../use-is-by-state";
import type { ActionButtonsProps } from "./card-props";
import { LocationListItemButton } from "./location-list-item-button";
import { offersOf } from "./offers";
import { ReservationCTA } from "./reservation-cta";
import { ViewMenu, ViewMenuBtn } from "./view-menu";

const outlined = { bg: "transparent", borderColor: "secondary.300", borderWidth: 1 } as const;

/** The buttons of a restaurant's card. */
export const ActionButtons = observer(function ActionButtons(props: ActionButtonsProps) {
  const { statusFlagsShown } = props;
  const { common } = useStore();
  const isByState = useIsByState();
  const isBrief = useIsBrief();
  const isNarrow = useIsNarrow();
  if (props.fromWine) return <ViewWineList {...props} />;

  const isReservable = isSwitchedOn(common.appAttributes?.configs.reservationEnabled);
  const label = orderLabel(props, isBrief);
  const drawings = {
    order: () => <OrderButton {...props} isOutlined={isByState} label={label} />,
    delivery: () => <DeliveryButton {...props} />,
    outside: () => <OutsideOrderButton label={label} link={props.thirdPartyToGoLink} />,
    menu: () => <MenuButton {...props} />,
    waitlist: () => <WaitlistButton {...props} />,
    reserve: () => (
      <ReservationCTA isByState={isByState} restaurantNumber={props.restaurantNumber} />
    ),
  };
  const buttons = offersOf(props, { isBrief, isByState, isReservable });
  if (!buttons.length) return null;
  // A single button beside the address is aligned to the card's right edge.
  const isAtEnd = buttons.length === 1 && isBrief && isByState && !isNarrow;
  return (
    <HStack
      flexWrap="wrap"
      justifyContent={isAtEnd ? "flex-end" : "space-between"}
      mt={3}
      rowGap="8px"
    >
      {(isByState ? buttons.reverse() : buttons).map((offer) => (
        <Box key={offer} width={statusFlagsShown ? "100%" : "49%"}>
          {drawings[offer]()}
        </Box>
      ))}
    </HStack>
  );
});

function ViewWineList({ onRestaurantSelect, restaurantId }: ActionButtonsProps) {
  return (
    <Button
      alignSelf="flex-start"
      borderColor="locationListBtn"
      borderWidth={1}
      mt={3}
      onPress={() => onRestaurantSelect?.(restaurantId)}
      variant="orderOnlineBtn"
      width={40}
      _text={{ fontSize: 12 }}
    >
      View Wine List
    </Button>
  );
}

function orderLabel({ thirdPartyToGo }: ActionButtonsProps, isBrief: boolean) {
  if (isBrief) return t("label.restdetails.actionbuttons.orderfromhere", "ORDER TO GO");
  return thirdPartyToGo
    ? t("label.restsearch.actionbuttons.thispartyordercta", "ORDER ONLINE")
    : t("label.restsearch.actionbuttons.orderfromhere", "VIEW MENU & ORDER");
}

const trackedAs = (label: string) => `location list item | ${label}`;

interface OrderButtonProps extends ActionButtonsProps {
  isOutlined: boolean;
  label: string;
}

function OrderButton({ isOutlined, label, ...props }: OrderButtonProps) {
  return (
    <LocationListItemButton
      buttonLabel={label}
      buttonProps={isOutlined ? outlined : { bg: "locationListBtn" }}
      onPressAction={() => props.onRestaurantSelect?.(props.restaurantNumber)}
      textProps={{ color: isOutlined ? "secondary.300" : "white" }}
      trackedAs={trackedAs(label)}
    />
  );
}

function DeliveryButton({ onExternalDeliveryCTA }: ActionButtonsProps) {
  const label = t("label.restsearch.actionbuttons.externalDeliveryCTA", "Delivery");
  return (
    <LocationListItemButton
      buttonLabel={label}
      onPressAction={() => onExternalDeliveryCTA?.()}
      trackedAs={trackedAs(label)}
    />
  );
}

const OutsideOrderButton = ({ label, link }: { label: string; link?: string }) => (
  <LocationListItemButton buttonLabel={label} link={link} trackedAs={trackedAs(label)} />
);

function MenuButton(props: ActionButtonsProps) {
  const { restStaticMenuLink: link, isInternational } = props;
  if (link) return <ViewMenu restStaticMenuLink={link} isInternational={isInternational} />;
  return <ViewMenuBtn onPress={() => props.onRestaurantSelect?.(props.restaurantNumber)} />;
}

function WaitlistButton(props: ActionButtonsProps) {
  const { isEditingLocation, restaurantId, statusFlagsShown, waitlistJoinedRestaurantId } = props;
  const label = getWaitlistButtonLabel(
    restaurantId,
    isEditingLocation,
    props.doesRestaurantSupportsWaitList,
    waitlistJoinedRestaurantId,
  );
  const isChosen = isEditingLocation && String(restaurantId) === String(waitlistJoinedRestaurantId);
  const isOpen = props.isWaitListAvailable && !(statusFlagsShown && isChosen);
  const color = isOpen ? "joinWaitlistColor" : "disableJoinWaitlistColor";
  const isFilled = statusFlagsShown && isOpen;
  return (
    <LocationListItemButton
      buttonLabel={label}
      buttonProps={{
        bg: isFilled ? "secondary.300" : "white",
        borderColor: color,
        borderWidth: isFilled ? 0 : 1,
        isDisabled: !isOpen,
        _disabled: { opacity: 1 },
      }}
      onPressAction={() => props.joinWaitlist?.()}
      textProps={{ color: isFilled ? "white" : color }}
      trackedAs={trackedAs(label)}
    />
  );
}
