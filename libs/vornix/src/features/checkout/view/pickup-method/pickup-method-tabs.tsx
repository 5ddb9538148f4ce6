import { observer } from "mobx-react-lite";
import type { IconName } from "vornix/assets/icon-names";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { PickupMethod as Method } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/**
 * The choice between curbside pickup and pickup inside, as far as they are offered for the order.
 */
export const PickupMethodTabs = observer(function PickupMethodTabs() {
  const { pickupInfoModel: info, pickupMethodModel: method } = useCheckout();
  const isAtCar = method.pickupMethod === Method.LOTSIDE;
  const choose = (pickupMethod: Method) => () => {
    method.pickupMethod = pickupMethod;
  };
  return (
    <HStack
      bg="pickupMethodBackgroundColor"
      borderColor="pickupMethodSectionDivider"
      borderWidth={1}
      overflow="hidden"
      radiusValue={12}
      role="radiogroup"
      variant="borderRadiusValue"
    >
      {info.lotSidePickupAvailable && (
        <MethodTab
          iconName="mobile-vehicle-type-lotside"
          isChosen={isAtCar}
          label={t("button.lotside")}
          onPress={choose(Method.LOTSIDE)}
        />
      )}
      {info.inRestaurantPickupAvailable && (
        <MethodTab
          iconName="inRestaurantIcon"
          isChosen={!isAtCar}
          label={t("button.in_restaurant")}
          onPress={choose(Method.IN_RESTAURANT)}
        />
      )}
    </HStack>
  );
});

interface MethodTabProps {
  iconName: IconName;
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

const MethodTab = ({ iconName, label, isChosen, onPress }: MethodTabProps) => (
  <Pressable
    accessibilityLabel={label}
    alignItems="center"
    aria-checked={isChosen}
    borderBottomWidth={2}
    borderColor={isChosen ? "secondary.300" : "transparent"}
    flex={1}
    flexDirection="row"
    justifyContent="center"
    minH="64px"
    onPress={onPress}
    opacity={isChosen ? 1 : 0.7}
    px={2}
    role="radio"
    space={2}
  >
    <BrandIcon height={28} iconName={iconName} width={28} />
    <Text color="role.text" flexShrink={1} fontSize={14} fontWeight={500} lineHeight={18}>
      {label}
    </Text>
  </Pressable>
);
