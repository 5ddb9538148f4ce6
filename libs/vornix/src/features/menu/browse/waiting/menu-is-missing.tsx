import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";

/** The message appears only if no menu begins to load within this many milliseconds. */
const patience = 2_500;

interface MenuIsMissingProps {
  isLoading: boolean;
  /** Shown until the message appears. */
  children: ReactNode;
}

/** Says why there is no menu, with a button to retry or to choose a restaurant. */
export const MenuIsMissing = observer(function MenuIsMissing(props: MenuIsMissingProps) {
  const { isLoading, children } = props;
  const menuList = useMenuList();
  const [isMissing, setIsMissing] = useState(false);
  useEffect(() => {
    if (isLoading) return;
    const timer = setTimeout(() => setIsMissing(true), patience);
    return () => {
      clearTimeout(timer);
      setIsMissing(false);
    };
  }, [isLoading]);
  if (!isMissing) return children;

  const hasPlace = menuList.hasRestaurant || menuList.menuListModel.isDefaultMenuSupported;
  const [title, text, action] = hasPlace
    ? ["We can't show the menu", "The connection may have been lost.", "TRY AGAIN"]
    : ["Which restaurant?", "Choose one to see its menu.", "SELECT LOCATION"];
  const act = () => (hasPlace ? menuList._loadPageData() : menuList.openLocationSearchModal());
  return (
    <Box alignItems="center" flex={1} justifyContent="center" px={8} space={4}>
      <Text accessibilityRole="header" fontSize={20} textAlign="center" variant="title">
        {title}
      </Text>
      <Text color="role.muted" textAlign="center">
        {text}
      </Text>
      <Button onPress={() => inBackground(act())} width="200px">
        {action}
      </Button>
    </Box>
  );
});
