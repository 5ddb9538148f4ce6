import type { ReactNode, Ref } from "react";
import type { View } from "react-native";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { isActivePath } from "vornix/widgets/tracking/link-comp";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

/** The tabs of the menu's pages. Renders without stores. */
export function TabLine({ picks }: { picks: ReactNode }) {
  const isNarrow = useIsNarrow();
  return (
    <ScrollView
      contentContainerStyle={isNarrow ? { minWidth: "100%" } : undefined}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      <HStack
        role="navigation"
        alignItems="center"
        flex={1}
        justifyContent={isNarrow && picks ? "space-between" : "flex-start"}
        p={2}
        space={{ base: 1, md: 3 }}
      >
        <Tab href="/menu" label="MENU" trackedAs="menu listing | menu" />
        {picks}
        <Tab href="/reorder" label="Reorder" trackedAs="menu listing | reorder" />
      </HStack>
    </ScrollView>
  );
}

export const PicksTab = ({ ref }: { ref?: Ref<View> }) => (
  <Tab
    href="/recommendations"
    isLongText
    label={t("label.smart_rec_tabname", "Guest Picks")}
    ref={ref}
    trackedAs="menu listing | our picks"
  />
);

interface TabProps {
  href: string;
  label: string;
  trackedAs: string;
  isLongText?: boolean;
  ref?: Ref<View>;
}

/** A link that is highlighted on the page it opens. */
function Tab({ href, label, trackedAs, ...button }: TabProps) {
  const isActive = isActivePath(useRouter().asPath, href, true);
  const isNarrow = useIsNarrow();
  return (
    <Button
      {...useSiteLink(href, { dataLinkInfo: trackedAs })}
      {...button}
      aria-current={isActive ? "page" : undefined}
      isActive={isActive}
      isMobile={isNarrow}
      minHeight="44px"
      px={isNarrow ? 3 : 6}
      variant="menuButton"
      _web={{ width: "auto" }}
    >
      {label}
    </Button>
  );
}
