import { observer } from "mobx-react-lite";
import { conceptCode } from "vornix/assets/build-brand";
import { useOptionalStore } from "vornix/core/use-store";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { headerLinks } from "./header-links";
import type { HeaderProps } from "./header-props";
import { MobileHeader } from "./mobile-header";
import { useWaitlistOffer } from "./use-waitlist-offer";

/** The header for pages without a special one. It can render before the stores have loaded. */
export const CommonHeader = observer(function CommonHeader(props: HeaderProps) {
  const { menuList, styleCode } = useOptionalStore() ?? {};
  const isNarrow = useIsNarrow();
  const waitlist = useWaitlistOffer();
  const category = menuList?.menuListModel.defaultCategoryCode;
  const brand = styleCode?.toUpperCase() || conceptCode;
  return (
    <MobileHeader
      {...props}
      brand={brand}
      links={headerLinks(brand)}
      menuPageUrl={category ? `/menu/${category}` : "/menu"}
      waitListCTA={waitlist.label}
      waitListCTALinks={isNarrow ? waitlist.mobile : waitlist.desktop}
    />
  );
});
