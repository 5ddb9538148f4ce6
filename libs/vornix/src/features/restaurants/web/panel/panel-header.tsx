import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

/** The placeholder of the panel's search field. */
export const panelHint = "Enter city & state or zipcode";

/** The panel's title. */
export const PanelHeader = observer(function PanelHeader() {
  const { isFromLocationSearchPage } = useMenuList().orderSettingsModel;
  const isPhoneApp = useIsPhoneApp();
  const explanation = t("text.location_details_header", "");
  if (isPhoneApp || isFromLocationSearchPage) return null;
  return (
    <Box pr="56px">
      <Text role="heading" variant="locationSearchHeading">
        {t("text.locationsearch.headertitle", "Find a Restaurant")}
      </Text>
      {explanation ? <Text mt={1}>{explanation}</Text> : null}
    </Box>
  );
});

/** Reports to analytics that a guest without a restaurant is asked to choose one. */
export function useReportOfFirstSearch() {
  const menuList = useMenuList();
  useEffect(() => {
    if (!menuList.orderSettingsModel.currentRestaurantId)
      menuList.dispatchInitialUserLocationModal();
  }, [menuList]);
}
