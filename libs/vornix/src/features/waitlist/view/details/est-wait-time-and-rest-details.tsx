import type { RestaurantAddress } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { addressLines } from "vornix/features/restaurants/search/card/restaurant-address";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { directionsProps } from "../directions";

export interface EstWaitTimeAndRestDetailsProps {
  /** Shows the restaurant instead of the wait. */
  hideWaitTime: boolean;
  restName: string;
  address?: RestaurantAddress;
  /** The estimated wait, from `lq` to `hq` minutes. */
  lq?: string;
  hq?: string;
}

function waitText({ lq, hq }: Pick<EstWaitTimeAndRestDetailsProps, "lq" | "hq">) {
  if (lq === "0" && hq === "0") return "No wait";
  return lq && hq ? `${lq} - ${hq} mins` : "";
}

export function EstWaitTimeAndRestDetails(props: EstWaitTimeAndRestDetailsProps) {
  if (props.hideWaitTime) return <RestaurantBlock {...props} />;
  return (
    // About as high as the restaurant's card, which shows instead if `hideWaitTime` is set.
    <VStack justifyContent="center" minHeight="88px">
      <Text variant="jwcEstWaitTimePrefix">
        {t("text.joinwaitlistconf.estwaittime", "Estimated Wait Time")}
      </Text>
      <Text variant="jwcEstWaitTime">{waitText(props)}</Text>
    </VStack>
  );
}

/** The restaurant's card, which opens a map. */
function RestaurantBlock({ restName, address }: EstWaitTimeAndRestDetailsProps) {
  const { platformUtil } = useStore();
  const lines = addressLines({ contactDetail: { address: address ?? {} } });
  return (
    <Pressable
      _pressed={{ opacity: 0.6 }}
      alignItems="center"
      alignSelf="stretch"
      bg="role.card"
      borderColor="role.line"
      borderWidth={1}
      direction="row"
      p={4}
      radiusValue={8}
      space={3}
      variant="borderRadiusValue"
      {...directionsProps(platformUtil, restName, address)}
    >
      {restName ? <BrandIcon height={28} iconName="location-pin-brandcolor" width={22} /> : null}
      <VStack flex={1}>
        <Text noOfLines={1} variant="jwcRestName">
          {restName}
        </Text>
        <Text variant="jwcRestDetails">{lines.join("\n")}</Text>
      </VStack>
      {restName ? (
        <ArrowIcon direction="right" height={14} stroke="jwcArrowColor" width={7} />
      ) : null}
    </Pressable>
  );
}
