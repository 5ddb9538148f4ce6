import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { IconButton } from "vornix/widgets/small/icon-button";

/** The button that calls the current restaurant. */
export const DialButton = observer(function DialButton() {
  const { platformUtil, menuList } = useStore();
  const [phone] = menuList?.orderSettingsModel.currentRestaurant?.contactDetail?.phoneDetail ?? [];
  return (
    <IconButton
      iconName="dialer-solid-white"
      iconSize={20}
      label="Call the restaurant"
      mr="-12px"
      onPress={() => {
        if (phone?.phoneNumber) platformUtil.openLink(`tel:${phone.phoneNumber}`);
      }}
    />
  );
});
