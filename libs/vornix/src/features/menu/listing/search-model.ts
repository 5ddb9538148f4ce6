/*
 * Searches the menu on the device and tells whether the search is available. The store hands over
 * attributes and a menu; a change of `searchText` then makes `searchItems` go through an index
 * that is built at the first search of each menu. Separately, the constructor starts reading a
 * cookie and the session storage, whose values join an event's value in `disableMenuSearch`. The
 * analytics methods do nothing if no analytics model was given.
 */
import { action, computed, observable, observableRef, runInAction } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Menu } from "vornix/api/types/menu-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import { BrandRules } from "vornix/foundation/brand-rules";
import { isSwitchedOn } from "vornix/foundation/switches";
import { t } from "vornix/foundation/texts";
import { areImagesSupported, itemImage } from "./menu-images";
import { indexMenu, type MenuSearchEntry, searchableText } from "./search-index";
import type { SearchModelInterface } from "./search-model-interface";

const disableKey = storageKeys.WEB_MENU_SEARCH_DISABLE;
/** Search texts up to this length match too many dishes, so their results are limited. */
const shortText = 2;
const maxShortTextResults = 10;

/** The menu's search, which runs on the device. */
export class SearchModel implements SearchModelInterface {
  /**
   * Observed by reference only: a change inside the object goes unnoticed, so new attributes or a
   * new menu must come as a new object through the setters.
   */
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;
  @observableRef accessor _menu: Menu | null | undefined;
  /** The input's text. `searchText` follows once the guest pauses typing. */
  @observable accessor searchInputBoxText = "";
  @observable accessor searchText = "";
  @observable accessor showSearchModal = false;

  /** Each of these three disables the search if it is "true". */
  @observable accessor _isMenuSearchDisableBySession = "false";
  @observable accessor _isMenuSearchDisableByCookie = "false";
  @observable accessor _isMenuSearchDisabledByEvent = "false";

  /** The index of the menu that was last searched. */
  private index: { menu?: Menu | null; entries: MenuSearchEntry[] } = { entries: [] };
  /** The `positionalIndex` for the next menu's entries. It isn't reset for another menu. */
  private nextPosition = 0;

  constructor(
    readonly platformUtil: PlatformUtil,
    readonly analyticsModel?: AnalyticsModel,
  ) {
    // Not awaited, so the search counts as available until both reads are done. `readSwitches`
    // catches failed reads itself, as nobody here could.
    void this.readSwitches();
  }

  @action setAppAttributesData(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }

  @action setMenuListData(menu?: Menu | null) {
    this._menu = menu;
  }

  /** Created only when the guest searches, so that the menu shows sooner. */
  get _menuSearchList(): MenuSearchEntry[] {
    const menu = this._menu;
    // Compares by identity, so the same menu object is indexed once, however often the text
    // changes. Attributes that come later don't rebuild the index, so they should be set before
    // the first search. While no menu was ever set, both sides are `undefined` and the empty list
    // is returned.
    if (this.index.menu !== menu) {
      const entries = indexMenu(menu, this._appAttributes, this.nextPosition);
      // Keeps positions unique across menus: if the first menu has 120 entries, the next one
      // starts at 120. This and `index` are plain fields because the computed `searchItems` writes
      // them through this getter, and MobX doesn't let a computed value change observed state.
      this.nextPosition += entries.length;
      this.index = { menu, entries };
    }
    return this.index.entries;
  }

  // Searching

  /** Matching dishes without duplicates, in the brand's sort order. */
  @computed get searchItems(): MenuSearchEntry[] {
    // `includes` below is case-sensitive, so this relies on `searchableText` giving lower-case
    // text.
    const text = this.searchText.toLowerCase();
    if (!text) return [];
    const found = new Map<string, MenuSearchEntry>();
    for (const entry of this._menuSearchList) {
      // The id is marked as found only on a match, so a dish whose first entry doesn't match can
      // still be found by a later one. The map keeps the menu's order.
      if (!found.has(entry.id) && searchableText(entry).includes(text)) found.set(entry.id, entry);
    }
    // "so" has two letters and yields at most 10 dishes; "sou" gives `undefined`, and `slice` then
    // keeps them all. The cut comes before the sorting, so a short text shows the first ten
    // matches of the menu, not the ten that the brand would rank highest.
    const most = text.length > shortText ? undefined : maxShortTextResults;
    return this.brandRules.sortMenuSearchResults([...found.values()].slice(0, most), text);
  }

  get suggestedSearches(): string[] {
    const texts = t("menu_search_suggested_keywords", "");
    // Splitting an empty text would give one blank suggestion, hence the check. Spaces around the
    // commas stay in the suggestions.
    return texts ? texts.split(",") : [];
  }

  @computed get showYouMayAlsoLikeBanner() {
    return this.brandRules.showRecommendationsInSearchModal();
  }

  getImageUrl(imageURL?: string | null) {
    return itemImage({ imageURL }, this._appAttributes);
  }

  isGridView(): boolean {
    return areImagesSupported(this._appAttributes);
  }

  @computed private get brandRules() {
    return new BrandRules(this._appAttributes?.currentConceptCode);
  }

  // Availability of the search

  @computed get disableMenuSearch(): boolean {
    // One switch is enough, and none can turn the search back on while another is "true".
    return [
      this._isMenuSearchDisableBySession,
      this._isMenuSearchDisableByCookie,
      this._isMenuSearchDisabledByEvent,
    ].some(isSwitchedOn);
  }

  @computed get isMenuSearchDisableByRBapp() {
    return isSwitchedOn(this._appAttributes?.configs.disableMenuSearchForApp);
  }

  @computed get isMenuSearchDisableByRBWeb() {
    return isSwitchedOn(this._appAttributes?.configs.disableMenuSearchForWeb);
  }

  @action setMenuSearchABTest(isDisabled: unknown) {
    this._isMenuSearchDisabledByEvent = String(isDisabled);
  }

  private async readSwitches() {
    const { platformUtil } = this;
    // Each read has its own `catch`, so a cookie that can't be read doesn't lose the value from
    // the session storage. A failed read counts as `null`, which becomes "false" below.
    const [cookie, session] = await Promise.all(
      [platformUtil.getCookie(disableKey), platformUtil.getFromSessionStorage(disableKey)].map(
        (value) => value.catch(() => null),
      ),
    );
    // After an `await` the code is no longer inside an action. Setting both values in one action
    // lets observers react once.
    runInAction(() => {
      this._isMenuSearchDisableByCookie = cookie ?? "false";
      this._isMenuSearchDisableBySession = session ?? "false";
    });
  }

  // Analytics

  keywordConfirmationAnalytics(term: string, isSuggested: boolean) {
    // With no text there was no search that could fail, so that counts as having results.
    const hasResults = !this.searchText || this.searchItems.length > 0;
    this.analyticsModel?.dispatchKeywordSearchConfirmation(term, isSuggested, hasResults);
  }

  menuSearchIconClickedAnalytics() {
    this.analyticsModel?.dispatchSearchIconClickedConfirmation();
  }

  menuSearchItemClickedAnalytics(
    ...result: Parameters<AnalyticsModel["dispatchSearchResultItemClickedConfirmation"]>
  ) {
    this.analyticsModel?.dispatchSearchResultItemClickedConfirmation(...result);
  }

  menuSearchAbSetupAnalytics() {
    // Reports whether the guest has the search, hence the negation.
    this.analyticsModel?.dispatchMenuSearchAbTestConfirmation(!this.disableMenuSearch);
  }
}
