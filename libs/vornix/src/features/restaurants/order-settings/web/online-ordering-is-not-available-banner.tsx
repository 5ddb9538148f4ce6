import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Text } from "vornix/ui/elements/text";

/** Asks guests to call the restaurant while online ordering is switched off. */
export const OnlineOrderingIsNotAvailableBanner = observer(
  function OnlineOrderingIsNotAvailableBanner() {
    const { menuListModel, orderSettingsModel } = useMenuList();
    if (!menuListModel.isEmergencyShutOff) return null;
    return (
      <Text bg="background.100" px={4} py={3} role="alert" textAlign="center">
        {"Online Ordering is not available at this time. Call the restaurant at "}
        <Text color="primary.100" fontWeight={500}>
          {orderSettingsModel.resturantPhoneNumberWithCountryCode}
        </Text>
      </Text>
    );
  },
);
