/*
 * Shows a restaurant's name, address and phone number in a centred card, with a button to choose
 * another restaurant. The card holds no state: it reports the press, and the new details must come
 * back through the props.
 */
import type { RestaurantAddress } from "vornix/api/types/restaurant-types";
import { zipDeterminer } from "vornix/foundation/location";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { KVButton } from "./kv-button";
import { KVContainer } from "./kv-container";
import { KVSpacer } from "./kv-spacer";
import { KVText } from "./kv-text";

interface KVRestaurantAddressWithChangeLocationCardProps {
  /** The spelling is public: the group's own pages use it. */
  retaurantDetails: {
    restaurantName?: string;
    address?: RestaurantAddress;
    phoneNumber?: string;
  };
  onChangeLocation: () => void;
}

export function KVRestaurantAddressWithChangeLocationCard(
  props: KVRestaurantAddressWithChangeLocationCardProps,
) {
  // The default covers a missing address, so that its parts can be read below. It applies to
  // undefined only, not to null.
  const { restaurantName, address = {}, phoneNumber } = props.retaurantDetails;
  const { street1 = "", city = "", stateCode = "" } = address;
  // The fallback keeps the word "undefined" out of the text. With "1 Main St", "Austin", "TX" and
  // "78701", the text has two lines: "1 Main St" and "Austin, TX 78701".
  const zip = zipDeterminer(address) ?? "";
  return (
    <KVContainer
      bg="secondary.75"
      halign="center"
      rounded="md"
      valign="center"
      width={{ base: 282, md: 286 }}
    >
      <KVSpacer size="lg" />
      <KVText.SubTitle textAlign="center">{restaurantName}</KVText.SubTitle>
      <KVSpacer size="sm" />
      <KVText.TextMDark textAlign="center">
        {`${street1}\n${city}, ${stateCode} ${zip}`}
      </KVText.TextMDark>
      <KVText.TextMDark textAlign="center">{formatPhoneNumber(phoneNumber)}</KVText.TextMDark>
      <KVSpacer size="sm" />
      <KVButton.Solid
        dataLinkInfo="change-location-cta"
        i18nKey="label.live_music.change_location_cta"
        onPress={props.onChangeLocation}
        size="small"
      >
        CHANGE LOCATION
      </KVButton.Solid>
      <KVSpacer size="lg" />
    </KVContainer>
  );
}
