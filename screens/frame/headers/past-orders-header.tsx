import { Text } from "vornix/ui/elements/text";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { openRoute } from "../../../navigation/open-route";
import { BackIcon } from "./back-icon";
import type { HeaderProps } from "./header-props";
import { HeaderTitle } from "./header-title";

const title = "Order History";
const reorder = "Reorder";

/** The header of the order history, with a button to reorder. */
export const PastOrdersHeader = ({ navigation }: HeaderProps) => (
  <CustomMobileHeader
    fromMenu
    leftIcon={<BackIcon />}
    onLeftIconPress={() => navigation.goBack()}
    onRightIconPress={() => openRoute(navigation, "ReOrder")}
    rightIcon={
      <Text color="orderHistoryReorder" fontSize={14}>
        {reorder}
      </Text>
    }
    title={<HeaderTitle color="orderHistoryHeaderTitleColor">{title}</HeaderTitle>}
  />
);
