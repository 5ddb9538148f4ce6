import { compareStructural } from "mobx";
import { type RefObject, useCallback, useEffect, useMemo, useState } from "react";
import type { View } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { extractNumberFromPixels } from "vornix/foundation/conversions";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useHeaderHeight, useIsBannerComing } from "vornix/widgets/hooks/use-header-height";
import type { MenuSectionsRef } from "./menu-sections";
import { type MenuPlace, placeInSight, placeName } from "./place-in-sight";

interface Address {
  /** The place that the page's address names: "soups", or "drinks/beer". */
  anchorSlug?: string;
  /** With its "?". */
  queryParams?: string;
}

interface PageParts {
  /** Stays at the top of the page, over the menu. */
  bar: RefObject<View | null>;
  sections: RefObject<MenuSectionsRef | null>;
}

/** What a guest moves a page with; other movements are the page's own. */
const gestures = ["wheel", "touchmove", "keydown", "pointerdown"];

/** Between the bar and the name below it. */
const gap = 8;

/**
 * Leads the page to the category that its address names or the guest chooses, and follows the guest
 * through the menu: the bar, the address and analytics name the category in sight. For an observer.
 */
export function useMenuPlace(address: Address, { bar, sections }: PageParts) {
  const { platformUtil } = useStore();
  const { menuListModel } = useMenuList();
  const [place, setPlace] = useState<MenuPlace>({});
  const header = useLatest(extractNumberFromPixels(useHeaderHeight()));
  const isBannerComing = useIsBannerComing();
  const { anchorSlug = "" } = address;

  const page = useMemo(() => {
    let isLed = false;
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
        sections.current?.drawUpTo(name);
        const [category, subCategory] = name.split("/");
        const top = topOf(name) ?? topOf(category);
        if (top === undefined) return;
        isLed = true;
        scrollTo({ top: scrollY + top - gap });
        show({ category, subCategory: topOf(name) === undefined ? undefined : subCategory });
      },
      follow() {
        if (!isLed && bar.current) show(placeInSight(menuListModel.categories, topOf));
      },
      release() {
        isLed = false;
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
    // Who comes back is led to where they were.
    if (!anchorSlug || top || isBannerComing) return;
    if (anchorSlug === menuListModel.categories[0]?.code) page.show({ category: anchorSlug });
    else page.goTo(anchorSlug);
  }, [anchorSlug, isBannerComing, menuListModel, page, platformUtil]);

  useNamedPlace(place, address.queryParams);
  const choose = useCallback(
    (name: string) => {
      page.goTo(name);
      focusHeading(name);
    },
    [page],
  );
  return { goTo: choose, place };
}

/** The keyboard goes on where the guest is led, or it would have to go through the whole menu. */
function focusHeading(name: string) {
  const heading = document.getElementById(name)?.querySelector("a");
  const focus = () => heading?.focus({ preventScroll: true });
  const covered = heading?.closest("[inert]");
  if (!covered) return focus();
  // The search, which lists the categories as well, is only just closing.
  const closing = new MutationObserver(() => {
    closing.disconnect();
    focus();
  });
  closing.observe(covered, { attributeFilter: ["inert"] });
}

/** Names the place in the page's address, without a move, and to analytics. */
function useNamedPlace(place: MenuPlace, queryParams = "") {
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
