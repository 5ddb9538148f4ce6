import { useEffect, useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { MenuSummary, type MenuSummaryProps } from "../item-page/menu-summary";
import { DishPage } from "./dish-page";
import { MenuListingPage, type MenuListingPageProps } from "./listing/menu-listing-page";
import { PicksPage } from "./picks-page";
import { ReorderPage } from "./reorder-page";

/* The menu's pages as the group's own site takes them: they have their stores made themselves. */

interface OwnPageProps {
  /** The screen key by which the stores are made. Other names make nothing: then the menu's does. */
  name?: string;
}

async function makeStores(root: Root, name: string) {
  await root.initComponent(name);
  if (!root.menuList) await root.initComponent("Menu");
}

/** Tells whether the stores have loaded. */
function useMenuStores(name = "Menu"): boolean {
  const root = useStore();
  const [state, setState] = useState<{ isReady?: boolean; failure?: unknown }>({});
  useEffect(() => {
    makeStores(root, name).then(
      () => setState({ isReady: true }),
      // Without any store there is nothing to show.
      (failure) => setState(root.menuList ? { isReady: true } : { failure }),
    );
  }, [root, name]);
  if (state.failure) throw state.failure;
  return Boolean(state.isReady);
}

type OwnMenuListingProps = OwnPageProps & MenuListingPageProps;

/** What search engines get has its stores already. */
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
  /** Whoever shows the dish has loaded it. */
  fromMobile?: boolean;
}

/** A dish's page, or only what a page or a sheet of another kind shows of its dish. */
export function OwnMenuItemDetails({ fromMobile, name, ...props }: OwnMenuItemDetailsProps) {
  const { type = "menu-details" } = props;
  const isPage = type === "menu-details" && !fromMobile;
  return isPage ? <OwnDishPage name={name} {...props} /> : <MenuSummary {...props} />;
}
