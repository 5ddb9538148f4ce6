import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useOptionalStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { MenuLink, MenuLinks } from "./menu-links";
import { siteMenu } from "./site-menu";
import { useSiteSettings } from "./use-site-settings";

interface LeftNavigationMenuProps {
  brand: string;
  hideLinks?: boolean;
  menuPageUrl: string;
  waitListCTA: string;
  waitListCTALinks: string;
}

/** The site's menu. In wide windows, some links are also beside it. */
export const BrandLeftnavigationMenu = observer(function BrandLeftnavigationMenu({
  brand,
  hideLinks,
  menuPageUrl,
  waitListCTA,
  waitListCTALinks,
}: LeftNavigationMenuProps) {
  const user = useOptionalStore()?.user;
  const settings = useSiteSettings();
  const isNarrow = useIsNarrow();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  if (hideLinks) return null;
  const label = t("accessibility.button.page_header_links", "Links");
  const groups = siteMenu(brand, settings, {
    menuPath: menuPageUrl,
    waitlistPath: waitListCTA && waitListCTALinks,
    isSignedOut: user && !user.isLoggedIn,
  });
  return (
    <>
      <Popover
        isOpen={isOpen}
        offset={isNarrow ? 18 : 25}
        onClose={close}
        onOpen={() => setOpen(true)}
        placement="bottom left"
        trigger={(trigger) => (
          <Pressable
            {...trigger}
            _pressed={{ bg: "themeSectionSeparator" }}
            accessibilityLabel={label}
            accessibilityRole="button"
            alignItems="center"
            boxSize="44px"
            justifyContent="center"
            rounded="full"
          >
            <BrandIcon fill="pageHeaderText" height={28} iconName="hamburger" width={28} />
          </Pressable>
        )}
      >
        <PopoverContent
          accessibilityLabel={label}
          bg="modalLightBg"
          maxWidth="calc(100vw - 16px)"
          pt={2}
          px={2}
          width={{ base: "340px", md: "auto" }}
        >
          <MenuLinks color="modalTextColor" groups={groups} onPress={close} />
        </PopoverContent>
      </Popover>
      {!isNarrow && (
        <HStack role="navigation" space={6}>
          <MenuLink
            color="pageHeaderText"
            label={t("label.header.menu.cta", "MENU")}
            path={menuPageUrl}
          />
          {waitListCTA !== "" && (
            <MenuLink color="pageHeaderText" label={waitListCTA} path={waitListCTALinks} />
          )}
        </HStack>
      )}
    </>
  );
});
