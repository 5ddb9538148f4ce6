import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { brandTabs } from "../brand-tabs";
import { determineIconAndFamily, determineTabBarText } from "./tab-look";

interface TabCellProps {
  route: string;
  isFocused?: boolean;
}

export const TabCell = observer(function TabCell({ route, isFocused = false }: TabCellProps) {
  const { menuLabel } = brandTabs(useStore());
  return (
    <Center flex={1} minHeight="49px" py={1.5} space={1}>
      <BrandIcon height={24} iconName={determineIconAndFamily(isFocused, route) ?? ""} width={24} />
      <Text
        color="bottomTabTextColor"
        fontSize={12}
        fontWeight={isFocused ? 500 : 400}
        lineHeight={4}
        noOfLines={1}
      >
        {determineTabBarText(route, menuLabel)}
      </Text>
    </Center>
  );
});
