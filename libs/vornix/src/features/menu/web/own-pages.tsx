import { useEffect, useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { MenuSummary, type MenuSummaryProps } from "../item-page/menu-summary";
import { DishPage } from "./dish-page";
import { MenuListingPage, type MenuListingPageProps } from "./listing/menu-listing-page";
import { PicksPage } from "./picks-page";
import { ReorderPage } from "./reorder-page";

/* The menu's pages for the group's own site. */

interface OwnPageProps {
  /** The screen key whose stores are created. If none is a menu store, adds those of "Menu". */
  name?: string;
}

async function makeStores(root: Root, name: string) {
  await root.initComponent(name);
  if (!root.menuList) await root.initComponent("Menu");
}

/** Creates the page's stores. Returns true once the page can render. */
function useMenuStores(name = "Menu"): boolean {
  const root = useStore();
  const [state, setState] = useState<{ isReady?: boolean; failure?: unknown }>({});
  useEffect(() => {
    makeStores(root, name).then(
      () => setState({ isReady: true }),
      // The page works if other stores are missing, but not without the menu's.
      (failure) => setState(root.menuList ? { isReady: true } : { failure }),
    );
  }, [root, name]);
  if (state.failure) throw state.failure;
  return Boolean(state.isReady);
}

type OwnMenuListingProps = OwnPageProps & MenuListingPageProps;

/** Creates no stores when rendering for search engines. */
export const OwnMenuListing = (props: OwnMenuListingProps) =>
  props.seoRendering ? <MenuListingPage {...props} /> : <OpeningMenu {...props} />;

function OpeningMenu({ name, ...props }: OwnMenuListingProps) {
  useMenuStores(name);
  return <MenuListingPage {...props} />;
}

export const OwnRecommendations = ({ name }: OwnPageProps) =>
  useMenuStores(name) ? <PicksPage /> : <LoadingSpinner />;

export const OwnReorder = ({ name }: OwnPageProps) =>
  useMenuStores(name) ? <ReorderPage /> : <LoadingSpinner />;

const OwnDishPage = ({ name, menuId = "" }: OwnPageProps & MenuSummaryProps) =>
  useMenuStores(name) ? <DishPage menuId={menuId} /> : <LoadingSpinner />;

interface OwnMenuItemDetailsProps extends OwnPageProps, MenuSummaryProps {
  /** Set to render only the dish's content, not the page around it. */
  fromMobile?: boolean;
}

/** Renders a dish's page, or only its content. */
export function OwnMenuItemDetails({ fromMobile, name, ...props }: OwnMenuItemDetailsProps) {
  const { type = "menu-details" } = props;
  const isPage = type === "menu-details" && !fromMobile;
  return isPage ? <OwnDishPage name={name} {...props} /> : <MenuSummary {...props} />;
}
