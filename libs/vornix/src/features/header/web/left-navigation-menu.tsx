import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import type { Color } from "vornix/ui/style/style-types";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { LinkComp } from "vornix/widgets/tracking/link-comp";

interface LeftNavigationMenuProps {
  hideLinks?: boolean;
  menuPageUrl: string;
  waitListCTA: string;
  waitListCTALinks: string;
}

/** Leads to the menu and, where the restaurant has one, to the waitlist. */
export function BrandLeftnavigationMenu(props: LeftNavigationMenuProps) {
  const isMobile = useIsMobile();
  if (props.hideLinks) return null;
  if (!isMobile) {
    return (
      <HStack role="navigation" space={6}>
        <Links {...props} color="pageHeaderText" />
      </HStack>
    );
  }
  const label = t("accessibility.button.page_header_links", "Links");
  return (
    <Popover
      offset={18}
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
      <PopoverContent accessibilityLabel={label} bg="modalLightBg" minWidth="160px" px={4}>
        <Links {...props} color="modalTextColor" />
      </PopoverContent>
    </Popover>
  );
}

const Links = ({ color, ...props }: LeftNavigationMenuProps & { color: Color }) => {
  const links = [
    { label: t("label.header.menu.cta", "MENU"), href: props.menuPageUrl },
    { label: props.waitListCTA, href: props.waitListCTALinks },
  ];
  return links
    .filter(({ label }) => label)
    .map(({ label, href }) => (
      <LinkComp href={href} key={label}>
        <HStack alignItems="center" minHeight="44px">
          <Text color={color}>{label}</Text>
        </HStack>
      </LinkComp>
    ));
};
