import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** Calls the current restaurant. */
export const DialButton = observer(function DialButton() {
  const { platformUtil, menuList } = useStore();
  const [phone] = menuList?.orderSettingsModel.currentRestaurant?.contactDetail?.phoneDetail ?? [];
  return (
    <Pressable
      accessibilityLabel="Call the restaurant"
      accessibilityRole="button"
      alignItems="center"
      boxSize="44px"
      justifyContent="center"
      mr="-12px"
      onPress={() => {
        if (phone?.phoneNumber) platformUtil.openLink(`tel:${phone.phoneNumber}`);
      }}
    >
      <BrandIcon alt="" height={20} iconName="dialer-solid-white" width={20} />
    </Pressable>
  );
});
