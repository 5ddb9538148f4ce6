import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { InfoTip } from "vornix/features/cart/view/footer/info-tip";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Select } from "vornix/ui/form/select";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const label = "Number of Guests";

/** The number of guests of a catering order, and the estimated cost per person. */
export const PartySizeModifier = observer(function PartySizeModifier() {
  const { common, delivery } = useStore();
  const menuList = useMenuList();
  const { cartModel, orderSettingsModel } = menuList;
  const sizes = Array.from({ length: cartModel.maximumNumberOfGuests }, (_, index) => {
    const size = String(index + 1);
    return { label: size, value: size };
  });
  const choose = (size: string) => {
    const orderId = common.orderID || delivery?.deliveryModel.orderId;
    inBackground(menuList.setCateringDeliveryPartySize(Number(size), orderId));
  };
  const phone = formatPhoneNumber(orderSettingsModel.restPhoneNumber);
  return (
    <VStack bg="background.100" p={4} space={3}>
      <HStack alignItems="center" justifyContent="space-between" space={3}>
        <Text color="role.text">{label}</Text>
        <Select
          accessibilityLabel={label}
          bg="white"
          icon={<BrandIcon height={16} iconName="down-arrow" width={16} />}
          minWidth="90px"
          onChange={choose}
          options={sizes}
          value={String(orderSettingsModel.deliverynumberofGuest)}
        />
      </HStack>
      <HStack alignItems="center" space={2}>
        <Text color="role.text" flexShrink={1}>
          {`Estimated cost per person is $${cartModel.cateringDeliverycostPerPerson.toFixed(2)}`}
        </Text>
        <InfoTip
          label={`Online catering orders are for approximately\n1 - 99 people. Please call ${phone} for \nlarger groups. The number of guests that you\nenter will be used to calculate the estimated total\nper guest in your shopping bag.`}
        />
      </HStack>
    </VStack>
  );
});
