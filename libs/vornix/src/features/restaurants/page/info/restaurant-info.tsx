import type { ReactNode } from "react";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { directionsProps } from "vornix/features/waitlist/view/directions";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { getTextFromHtml } from "vornix/widgets/layout/text-from-html";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { ShareButton } from "vornix/widgets/small/share-button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { restaurantPath } from "../../restaurant-path";
import { addressLines } from "../../search/card/restaurant-address";
import { RestaurantPicture } from "./restaurant-picture";
import { shareText } from "./share-texts";

interface RestaurantInfoProps {
  restaurantInfo: RestaurantDetails;
  shareRestInfo: (title: string, url: string, text: string) => void;
  /** `star` is shown above the name, `more` below it. */
  star?: ReactNode;
  more?: ReactNode;
}

export const hasNumber = (phone?: string) => Boolean(phone) && phone !== "0";

/** The restaurant's picture, name, address and phone number. */
export function RestaurantInfo(props: RestaurantInfoProps) {
  const { restaurantInfo, shareRestInfo, star, more } = props;
  const { platformUtil } = useStore();
  const { restaurantName: name, phoneNumber } = restaurantInfo;
  const share = () => {
    const page = `${platformUtil.getBaseDomainURL() ?? ""}${restaurantPath(restaurantInfo)}`;
    shareRestInfo(name, page, shareText(restaurantInfo));
  };
  return (
    <Box alignItems="center" mt="-52px" pb={4} px={4}>
      <RestaurantPicture url={restaurantInfo.restaurantImage?.largeImage?.url} />
      {star}
      <Text aria-level={1} mt={3} role="heading" variant="restaurantDetails_RestInfo_TitleText">
        {name}
      </Text>
      {more}
      <OpeningLabel restaurant={restaurantInfo} />
      <Address restaurant={restaurantInfo} />
      <HStack alignItems="center" justifyContent="center">
        <PhoneNumber restaurant={restaurantInfo} />
        <ShareButton shareRestInfo={share} showDivider={hasNumber(phoneNumber)} />
      </HStack>
    </Box>
  );
}

interface OfRestaurant {
  restaurant: RestaurantDetails;
}

/** The address. A press opens a map. */
export function Address({ restaurant }: OfRestaurant) {
  const { platformUtil } = useStore();
  const { restaurantName, contactDetail } = restaurant;
  const { street1, street2 } = contactDetail.address;
  const [, city] = addressLines(restaurant);
  return (
    <TrackComp dataLinkInfo="direction rdp cta">
      <Pressable
        _pressed={{ opacity: 0.6 }}
        flexShrink={1}
        justifyContent="center"
        minHeight="52px"
        {...directionsProps(platformUtil, restaurantName, contactDetail.address)}
      >
        <Text flex={0} fontWeight={400} px={0} variant="restaurantDetails_RestInfo_AddressText">
          {[street1, street2, city].filter(Boolean).join("\n")}
        </Text>
      </Pressable>
    </TrackComp>
  );
}

/** The phone number. A press calls it. */
export function PhoneNumber({ restaurant }: OfRestaurant) {
  const { platformUtil } = useStore();
  const { phoneNumber, unFormattedPhoneNumber } = restaurant;
  const isApp = useIsPhoneApp();
  if (!hasNumber(phoneNumber)) return null;
  const address = `tel:${unFormattedPhoneNumber}`;
  return (
    <TrackComp dataLinkInfo="call rdp cta">
      <Pressable
        _pressed={{ opacity: 0.6 }}
        alignItems="center"
        direction="row"
        minHeight="44px"
        px={3}
        space={2}
        {...(isApp ? { onPress: () => void platformUtil.openLink(address) } : { href: address })}
      >
        <BrandIcon height={20} iconName="rd-phone-dialer" width={20} />
        <Text fontWeight={400} mx={0} variant="restaurantDetails_RestInfo_PhoneNumberText">
          {phoneNumber}
        </Text>
      </Pressable>
    </TrackComp>
  );
}

/** The restaurant's label, or a text about its coming opening. */
export function OpeningLabel({ restaurant }: OfRestaurant) {
  const { restaurantLabel, features, restaurantOpenDate } = restaurant;
  const isDateless = features?.isComingSoon && !restaurantOpenDate;
  const label =
    restaurantLabel || (isDateless && t("text.locationsearch.comingsoon.nro", "Coming soon"));
  if (label) {
    return (
      <Text variant="restaurantDetails_RestInfo_OpensText">
        {getTextFromHtml({ htmlContent: label })}
      </Text>
    );
  }
  if (!features?.isComingSoon) return null;
  return (
    <Text variant="restaurantDetails_RestInfo_OpensText">
      {`${t("text.future.opentxt", "Opens")} `}
      <Text variant="restaurantDetails_RestInfo_DateText">{restaurantOpenDate}</Text>
    </Text>
  );
}
