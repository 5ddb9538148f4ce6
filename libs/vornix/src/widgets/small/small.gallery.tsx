import { ScrollView, Text, View } from "react-native";
import { BRAND_ASSETS } from "vornix/assets/brand-assets";
import type { IconName } from "vornix/assets/icon-names";
import { BrandIcon } from "./brand-icon";
import { HorizontalLine } from "./horizontal-line";

const onDark =
  /white|homescreen|giftcard-brand|order-status|^add-icon$|view-direction|header-(un)?lock|calendar-check$|seating-option-selected|dialer-solid|user-avatar|qr-code-button|theme-contrast/;

export const Icons = () => (
  <ScrollView>
    <View style={{ flexDirection: "row", flexWrap: "wrap" }}>
      {Object.keys(BRAND_ASSETS.PQ?.icons ?? {}).map((name) => (
        <View
          key={name}
          style={{
            alignItems: "center",
            backgroundColor: onDark.test(name) ? "#5A4A3C" : "#FFFFFF",
            margin: 1,
            paddingTop: 4,
            width: 63,
          }}
        >
          <BrandIcon height={24} iconName={name as IconName} width={24} />
          <Text numberOfLines={2} style={{ fontSize: 7, height: 18 }}>
            {name}
          </Text>
        </View>
      ))}
    </View>
    <HorizontalLine my={4} />
  </ScrollView>
);
