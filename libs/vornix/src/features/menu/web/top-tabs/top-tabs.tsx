import { observer } from "mobx-react-lite";
import type { Ref } from "react";
import type { View } from "react-native";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { isActivePath } from "vornix/widgets/tracking/link-comp";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { InforPopOver } from "./infor-pop-over";
import { useFirstVisit } from "./use-first-visit";

/** The menu's pages side by side: all dishes, those picked for the guest, and past orders. */
export const TopTabs = observer(function TopTabs() {
  const { enableMenuGridSmartRec: hasPicks } = useMenuList().menuListModel;
  const isMobile = useIsMobile();
  const { isFirstVisit, close } = useFirstVisit();
  return (
    <ScrollView
      contentContainerStyle={isMobile ? { minWidth: "100%" } : undefined}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      <HStack
        role="navigation"
        alignItems="center"
        flex={1}
        justifyContent={isMobile && hasPicks ? "space-between" : "flex-start"}
        p={2}
        space={{ base: 1, md: 3 }}
      >
        <Tab href="/menu" label="MENU" trackedAs="menu listing | menu" />
        {hasPicks && (
          <InforPopOver
            close={close}
            isOpen={isFirstVisit}
            triggerContent={(ref) => (
              <Tab
                href="/recommendations"
                isLongText
                label={t("label.smart_rec_tabname", "Guest Picks")}
                ref={ref}
                trackedAs="menu listing | our picks"
              />
            )}
          />
        )}
        <Tab href="/reorder" label="Reorder" trackedAs="menu listing | reorder" />
      </HStack>
    </ScrollView>
  );
});

interface TabProps {
  href: string;
  label: string;
  trackedAs: string;
  isLongText?: boolean;
  ref?: Ref<View>;
}

/** A link that looks chosen while the guest is there. */
function Tab({ href, label, trackedAs, ...button }: TabProps) {
  const isActive = isActivePath(useRouter().asPath, href, true);
  const isMobile = useIsMobile();
  return (
    <Button
      {...useSiteLink(href, { dataLinkInfo: trackedAs })}
      {...button}
      aria-current={isActive ? "page" : undefined}
      isActive={isActive}
      isMobile={isMobile}
      minHeight="44px"
      px={isMobile ? 3 : 6}
      variant="menuButton"
      _web={{ width: "auto" }}
    >
      {label}
    </Button>
  );
}
