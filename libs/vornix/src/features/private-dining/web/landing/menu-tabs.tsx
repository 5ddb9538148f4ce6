import { observer } from "mobx-react-lite";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { usePrivateDining } from "../use-private-dining";
import type { CurrentRoute } from "./navigation-bar";

/** The tabs of the pages about private dining, for wide windows. */
export const MenuTabs = observer(function MenuTabs({ currentRoute }: CurrentRoute) {
  const { tabsItemList } = usePrivateDining().privateDiningModel;
  return (
    <HStack
      accessibilityLabel="Private dining"
      flexShrink={1}
      justifyContent={{ base: "flex-start", lg: "flex-end" }}
      role="navigation"
      variant="pd_landing_menuTabs_container"
    >
      {tabsItemList.map((tab) => (
        <TabItem key={tab.path} {...tab} isActive={tab.path === currentRoute} />
      ))}
    </HStack>
  );
});

interface TabItemProps {
  label: string;
  path: string;
  isActive: boolean;
}

function TabItem({ label, path, isActive }: TabItemProps) {
  return (
    <Pressable
      {...useSiteLink(path, { dataLinkInfo: `subheader-${label}` })}
      aria-current={isActive ? "page" : undefined}
      isActive={isActive}
      justifyContent="center"
      minH="44px"
      variant="pd_landing_menuTabs_Item"
    >
      <Text isActive={isActive} variant="pd_landing_menuTabs_itemLabel">
        {label}
      </Text>
    </Pressable>
  );
}
