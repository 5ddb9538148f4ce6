import { Logger } from "vornix/foundation/logger";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "../small/brand-icon";
import { CustomMobileHeader } from "./custom-mobile-header";

interface WineLockerHeaderProps {
  title: string;
  navigation: { goBack(): void };
  showRightIcon?: boolean;
}

/** Without this, the icons are white. */
const icon = { fill: "wineListHeaderTextColor" } as const;

/** The search icon doesn't open anything yet. */
export const WineLockerHeader = ({ title, navigation, showRightIcon }: WineLockerHeaderProps) => (
  <CustomMobileHeader
    leftIcon={
      <BrandIcon {...icon} alt="go back" height={24} iconName="left-arrow-white" width={24} />
    }
    onLeftIconPress={() => navigation.goBack()}
    onRightIconPress={() => Logger.log("WARN right icon pressed")}
    rightIcon={
      showRightIcon ? (
        <BrandIcon {...icon} alt="search" height={20} iconName="search-icon-white" width={20} />
      ) : (
        <Box height="6px" width="5px" />
      )
    }
    rightIconFlex={1}
    title={
      <Text
        _ios={{ mt: 1 }}
        color="wineListHeaderTextColor"
        fontWeight={600}
        noOfLines={2}
        variant="headerTitle"
      >
        {title}
      </Text>
    }
  />
);
