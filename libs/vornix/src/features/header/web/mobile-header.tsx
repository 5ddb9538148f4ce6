import { observer } from "mobx-react-lite";
import { useOptionalStore } from "vornix/core/use-store";
import { BRAND_RULE_TABLE } from "vornix/foundation/brands/rule-table";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { lazyComponent } from "vornix/widgets/layout/lazy-component";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { BrandBar } from "./brand-bar";
import type { HeaderLink } from "./header-links";
import type { HeaderProps } from "./header-props";
import { BrandLeftnavigationMenu } from "./left-navigation-menu";

interface MobileHeaderProps extends HeaderProps {
  brand: string;
  /** This header doesn't show these links. */
  links?: readonly HeaderLink[];
  menuPageUrl: string;
  waitListCTA: string;
  waitListCTALinks: string;
}

const HeaderControls = lazyComponent(
  async () => (await import("./header-controls")).HeaderControls,
);

export const MobileHeader = observer(function MobileHeader(props: MobileHeaderProps) {
  const { brand, isDineInConfirmationPage, menuPageUrl } = props;
  const store = useOptionalStore();
  const isDineIn = props.isDineInLinks || isDineInConfirmationPage;
  return (
    <BrandBar
      brand={brand}
      ground={BRAND_RULE_TABLE[brand]?.headerImage ? "header-texture" : undefined}
      left={
        isDineIn ? (
          !isDineInConfirmationPage && <BackToMenu href={menuPageUrl} />
        ) : (
          <BrandLeftnavigationMenu {...props} />
        )
      }
      right={store && <HeaderControls {...props} />}
    />
  );
});

const BackToMenu = ({ href }: { href: string }) => (
  <LinkComp href={href}>
    <HStack alignItems="center" minHeight="44px" space={1}>
      <BrandIcon
        alt="back-arrow"
        fill="pageHeaderText"
        height={24}
        iconName="back-arrow-white"
        width={24}
      />
      <Text color="pageHeaderText">Menu</Text>
    </HStack>
  </LinkComp>
);
