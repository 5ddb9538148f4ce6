import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useDeferredLoading } from "vornix/widgets/hooks/use-deferred-loading";
import { MenuIsMissing } from "../../browse/waiting/menu-is-missing";
import { MenuShell } from "../menu-shell";
import { MenuPageBody, type MenuPageBodyProps } from "./menu-page-body";

export interface MenuListingPageProps extends Pick<MenuPageBodyProps, "anchorSlug"> {
  /** The query of the page's URL, including the "?". The name is misspelled, but public. */
  queryParmas?: string;
  /** Set when rendering for search engines. No page view is reported then. */
  seoRendering?: boolean;
}

/** The web site's menu, with all categories on one scrolling page. */
export const MenuListingPage = observer(function MenuListingPage(props: MenuListingPageProps) {
  const { seoRendering = false } = props;
  const { common, initInProgress, menuList, user } = useStore();
  useEffect(() => {
    if (!seoRendering) user.analyticsModel.dispatchPageViewEvent("Menu Listing");
  }, [seoRendering, user]);
  const isLoaded = menuList?.menuListModel.menuListData?.categories.length;
  const isLoading = initInProgress || !menuList || menuList.loading.menuList;
  const isWaiting = useDeferredLoading(!isLoaded || isLoading);
  if (isWaiting && !(seoRendering && menuList)) {
    const waiting = (
      <MenuShell
        attributes={common.appAttributes}
        hasRestaurant={menuList?.hasRestaurant ?? false}
      />
    );
    if (!menuList) return waiting;
    return <MenuIsMissing isLoading={isLoading || Boolean(isLoaded)}>{waiting}</MenuIsMissing>;
  }
  return <MenuPageBody anchorSlug={props.anchorSlug} queryParams={props.queryParmas} />;
});
