import type { ActionButtonsProps } from "./card-props";

interface Place {
  isBrief: boolean;
  isByState: boolean;
  /** Whether the brand takes reservations. */
  isReservable: boolean;
}

/** Returns the kinds of buttons that a restaurant's card has. */
export function offersOf(props: ActionButtonsProps, { isBrief, isByState, isReservable }: Place) {
  const { isOnlineTogoSupported = true, isReservationEnabled, statusFlagsShown } = props;
  const hasMenu = Boolean(props.restStaticMenuLink || props.enableViewMenu);
  const isOutside = Boolean(props.thirdPartyToGo && props.thirdPartyToGoLink);
  const hasWaitlist =
    props.doesSiteSupportsWaitlist && props.doesRestaurantSupportsWaitList && !props.isComingSoon;
  const leavesRoom = !(isBrief && (isOnlineTogoSupported || isByState));
  const offers = {
    order: !statusFlagsShown && isOnlineTogoSupported,
    delivery:
      isBrief && !statusFlagsShown && isOnlineTogoSupported && props.isExternalDeliveryEnabled,
    outside: !statusFlagsShown && !isOnlineTogoSupported && isOutside,
    menu: !statusFlagsShown && !isOnlineTogoSupported && hasMenu,
    waitlist: !isBrief && hasWaitlist,
    reserve: !statusFlagsShown && isReservationEnabled && isReservable && leavesRoom,
  };
  return (Object.keys(offers) as (keyof typeof offers)[]).filter((offer) => offers[offer]);
}
