import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { directionsLink } from "vornix/foundation/directions-link";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { getTextFromHtml } from "vornix/widgets/layout/text-from-html";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { restaurantPath } from "../../../waitlist/restaurant-path";
import { addressLines } from "../../search/card/restaurant-address";
import { RestaurantPicture } from "./restaurant-picture";
import { ShareButton } from "./share-button";
import { shareText } from "./share-texts";

export interface RestaurantInfoProps {
  restaurantInfo: RestaurantDetails;
  shareRestInfo: (title: string, url: string, text: string) => void;
}

const hasNumber = (phone?: string) => Boolean(phone) && phone !== "0";

/** Which restaurant it is, the way there, and its number. */
export function RestaurantInfo({ restaurantInfo, shareRestInfo }: RestaurantInfoProps) {
  const { platformUtil } = useStore();
  const { restaurantName: name, contactDetail, phoneNumber } = restaurantInfo;
  const call = () => void platformUtil.openLink(`tel:${restaurantInfo.unFormattedPhoneNumber}`);
  const showWay = () => {
    const place = { name, ...contactDetail.address.coordinates };
    void platformUtil.openLink(directionsLink(platformUtil.platformDetails().os, place));
  };
  const share = () => {
    const page = `${platformUtil.getBaseDomainURL() ?? ""}${restaurantPath(restaurantInfo)}`;
    shareRestInfo(name, page, shareText(restaurantInfo));
  };
  const address = addressLines(restaurantInfo).filter(Boolean).join("\n");
  return (
    <Box alignItems="center" mt="-52px" pb={4} px={4}>
      <RestaurantPicture url={restaurantInfo.restaurantImage?.largeImage?.url} />
      <Text mt={3} role="heading" variant="restaurantDetails_RestInfo_TitleText">
        {name}
      </Text>
      <OpeningLabel restaurant={restaurantInfo} />
      <TrackComp dataLinkInfo="direction rdp cta">
        <Pressable
          _pressed={{ opacity: 0.6 }}
          justifyContent="center"
          minHeight="52px"
          onPress={showWay}
          role="link"
        >
          <Text flex={0} fontWeight={400} variant="restaurantDetails_RestInfo_AddressText">
            {address}
          </Text>
        </Pressable>
      </TrackComp>
      <HStack alignItems="center" justifyContent="center">
        {hasNumber(phoneNumber) && (
          <TrackComp dataLinkInfo="call rdp cta">
            <Pressable
              _pressed={{ opacity: 0.6 }}
              alignItems="center"
              direction="row"
              minHeight="44px"
              onPress={call}
              px={3}
              space={2}
            >
              <BrandIcon height={20} iconName="rd-phone-dialer" width={20} />
              <Text fontWeight={400} mx={0} variant="restaurantDetails_RestInfo_PhoneNumberText">
                {phoneNumber}
              </Text>
            </Pressable>
          </TrackComp>
        )}
        <ShareButton shareRestInfo={share} showDivider={hasNumber(phoneNumber)} />
      </HStack>
    </Box>
  );
}

/** "Newly renovated", or the day on which it opens. */
function OpeningLabel({ restaurant }: { restaurant: RestaurantDetails }) {
  const { restaurantLabel, features, restaurantOpenDate } = restaurant;
  if (restaurantLabel) {
    return (
      <Text variant="restaurantDetails_RestInfo_OpensText">
        {getTextFromHtml({ htmlContent: restaurantLabel })}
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
