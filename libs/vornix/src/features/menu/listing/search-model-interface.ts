/*
 * Describes what a page may read from and do to the menu search: feed it attributes and a menu,
 * set the text, read the matches. `disableMenuSearch` doesn't take in the two flags from the app
 * attributes, so a page has to look at the one for its own platform as well.
 */
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Menu } from "vornix/api/types/menu-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import type { MenuSearchEntry } from "./search-index";

/** The group's own pages use these members. */
export interface SearchModelInterface {
  searchInputBoxText: string;
  searchText: string;
  showSearchModal: boolean;
  readonly analyticsModel?: AnalyticsModel;
  setAppAttributesData: (attributes?: AppAttributes | null) => void;
  setMenuListData: (menu?: Menu | null) => void;

  // Searching
  readonly searchItems: MenuSearchEntry[];
  readonly suggestedSearches: string[];
  readonly showYouMayAlsoLikeBanner: boolean | undefined;
  getImageUrl: (imageURL?: string | null) => string | undefined;
  isGridView: () => boolean;

  // Availability of the search
  readonly disableMenuSearch: boolean;
  readonly isMenuSearchDisableByRBapp: boolean;
  readonly isMenuSearchDisableByRBWeb: boolean;
  /**
   * Takes any value because `SearchModel` turns it into a string; `true` and "true" both switch
   * the search off.
   */
  setMenuSearchABTest: (isDisabled: unknown) => void;

  // Analytics
  keywordConfirmationAnalytics: (term: string, isSuggested: boolean) => void;
  menuSearchIconClickedAnalytics: () => void;
  menuSearchItemClickedAnalytics: AnalyticsModel["dispatchSearchResultItemClickedConfirmation"];
  menuSearchAbSetupAnalytics: () => void;
}
