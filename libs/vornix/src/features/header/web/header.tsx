import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { useOptionalStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { LogoBar } from "vornix/widgets/headers/web/logo-bar";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";
import { CommonHeader } from "./common-header";
import type { HeaderProps } from "./header-props";
import { specialHeader } from "./special-header";

const LocationSelection = lazyDialog(
  async () =>
    (await import("vornix/features/restaurants/web/panel/location-selection")).LocationSelection,
);

/** The header of a page. In wide windows, the site itself renders the common header. */
export const Header = observer(function Header(props: HeaderProps) {
  const isNarrow = useIsNarrow();
  useStoredCartCount();
  const hasStores = useOptionalStore() !== null;
  const Special = specialHeader(props, isNarrow);
  if (Special && !hasStores) return <LogoBar />;
  if (Special) return <Special isPrivateDiningPage={props.isPrivateDiningPage} />;
  return (
    <>
      {isNarrow && <CommonHeader {...props} />}
      <RestaurantSearch />
    </>
  );
});

const RestaurantSearch = observer(function RestaurantSearch() {
  const { orderSettingsModel: settings } = useOptionalStore()?.menuList ?? {};
  if (!settings?.showRestaurantSearchModal) return null;
  const close = () => {
    settings.showRestaurantSearchModal = false;
  };
  return <LocationSelection onClose={close} />;
});

function useStoredCartCount() {
  const { menuList, platformUtil } = useOptionalStore() ?? {};
  const count = String(menuList?.cartItemCount ?? 0);
  useEffect(() => {
    if (!platformUtil) return;
    inBackground(platformUtil.saveInSessionStorage(storageKeys.CART_ITEM_COUNT, count));
  }, [count, platformUtil]);
}
