import { compareStructural } from "mobx";
import { type RefObject, useCallback, useEffect, useMemo, useState } from "react";
import type { View } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { extractNumberFromPixels } from "vornix/foundation/conversions";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useHeaderHeight, useIsBannerPending } from "vornix/widgets/hooks/use-header-height";
import type { MenuSectionsRef } from "./menu-sections";
import { type MenuPlace, placeInSight, placeName } from "./place-in-sight";

interface Address {
  /** The category or subcategory in the page's URL, such as "soups" or "drinks/beer". */
  anchorSlug?: string;
  /** The URL's query, including the "?". */
  queryParams?: string;
}

interface PageParts {
  /** The sticky category bar, which covers the top of the menu. */
  bar: RefObject<View | null>;
  sections: RefObject<MenuSectionsRef | null>;
}

/** Events that occur when the guest scrolls the page, but not when code does. */
const gestures = ["wheel", "touchmove", "keydown", "pointerdown"];

/** The distance in pixels between the bar and the category to which the page scrolls. */
const gap = 8;

/**
 * Connects the page's scroll position with the category in its URL. Returns the current category,
 * and a function that scrolls to another one. Call it in an observer.
 */
export function useMenuPlace(address: Address, { bar, sections }: PageParts) {
  const { platformUtil } = useStore();
  const { menuListModel } = useMenuList();
  const [place, setPlace] = useState<MenuPlace>({});
  const header = useLatest(extractNumberFromPixels(useHeaderHeight()));
  const isBannerComing = useIsBannerPending();
  const { anchorSlug = "" } = address;

  const page = useMemo(() => {
    let ignoresScroll = false;
    const topOf = (name: string) => {
      const covered = header.current + (bar.current as unknown as HTMLElement).offsetHeight;
      const box = document.getElementById(name)?.getBoundingClientRect();
      return box && box.top - covered;
    };
    const show = (seen: MenuPlace) => {
      if (seen.category) menuListModel.currentCategoryCode = seen.category;
      setPlace((before) => (compareStructural(before, seen) ? before : seen));
    };
    return {
      goTo(name: string) {
        sections.current?.renderUpTo(name);
        const [category, subCategory] = name.split("/");
        const top = topOf(name) ?? topOf(category);
        if (top === undefined) return;
        ignoresScroll = true;
        scrollTo({ top: scrollY + top - gap });
        show({ category, subCategory: topOf(name) === undefined ? undefined : subCategory });
      },
      follow() {
        if (!ignoresScroll && bar.current) show(placeInSight(menuListModel.categories, topOf));
      },
      release() {
        ignoresScroll = false;
      },
      show,
    };
  }, [bar, header, menuListModel, sections]);

  useEffect(() => {
    const end = new AbortController();
    const listening = { passive: true, signal: end.signal };
    addEventListener("scroll", page.follow, listening);
    for (const gesture of gestures) addEventListener(gesture, page.release, listening);
    return () => end.abort();
  }, [page]);

  useEffect(() => {
    const { top } = (platformUtil.navHistory()?.state ?? {}) as { top?: number };
    // If the browser's history has a scroll position for the page, it is restored instead.
    if (!anchorSlug || top || isBannerComing) return;
    if (anchorSlug === menuListModel.categories[0]?.code) page.show({ category: anchorSlug });
    else page.goTo(anchorSlug);
  }, [anchorSlug, isBannerComing, menuListModel, page, platformUtil]);

  usePlaceInUrl(place, address.queryParams);
  const choose = useCallback(
    (name: string) => {
      page.goTo(name);
      focusHeading(name);
    },
    [page],
  );
  return { goTo: choose, place };
}

/** Moves the focus to a category's heading, so that keyboard users continue from there. */
function focusHeading(name: string) {
  const heading = document.getElementById(name)?.querySelector("a");
  const focus = () => heading?.focus({ preventScroll: true });
  const covered = heading?.closest("[inert]");
  if (!covered) return focus();
  // The guest has chosen the category in a dialog, which makes the page inert until it has closed.
  const closing = new MutationObserver(() => {
    closing.disconnect();
    focus();
  });
  closing.observe(covered, { attributeFilter: ["inert"] });
}

/** Puts the current category into the page's URL, without navigating, and into its analytics. */
function usePlaceInUrl(place: MenuPlace, queryParams = "") {
  const { common, platformUtil, user } = useStore();
  const name = placeName(place);
  useEffect(() => {
    if (!name) return;
    const url = `/menu/${name}${queryParams}`;
    const history = platformUtil.navHistory();
    history?.replaceState?.({ ...history.state, as: url, url }, "", url);
    const brand = common.appAttributes?.currentConceptCode?.toLowerCase() ?? "";
    const pageName = `${brand}|menu ${name.split("/")[0]}`;
    user.analyticsModel.setPageAnalyticsDetails({
      pageName,
      pageType: pageName,
      productCategoryPageType: "Home",
    });
  }, [common, name, platformUtil, queryParams, user]);
}
