import type { IconName } from "vornix/assets/icon-names";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface AddCardButtonProps {
  title: string;
  onPress: () => void;
  iconName: IconName;
  isDisabled?: boolean;
  /** The button's name in analytics. */
  dataLinkInfo: string;
}

export const AddCardButton = (props: AddCardButtonProps) => (
  <TrackComp dataLinkInfo={props.dataLinkInfo}>
    <Pressable
      _disabled={{ opacity: 0.5 }}
      _pressed={{ opacity: 0.8 }}
      accessibilityRole="button"
      alignItems="center"
      alignSelf="center"
      direction="row"
      isDisabled={props.isDisabled}
      justifyContent="center"
      minH="56px"
      onPress={props.onPress}
      px={4}
      space={3}
      variant="myAccount_paymentOptions_addCard_Pressable"
    >
      <BrandIcon
        alt=""
        fill="profileAddCardButtonText"
        height={30}
        iconName={props.iconName}
        width={30}
      />
      <Text variant="myAccount_paymentOptions_giftCards_AddCTAText">{props.title}</Text>
    </Pressable>
  </TrackComp>
);
