import { useEffect, useRef } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";

/** The search starts this many milliseconds after the last keystroke. */
const pause = 500;

/** Callbacks of the search input. Typed text is searched after a pause, a suggestion at once. */
export function useSearchWords() {
  const menuList = useMenuList();
  const { searchModel } = menuList;
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(waiting.current), []);

  const show = (text: string) => {
    clearTimeout(waiting.current);
    searchModel.searchInputBoxText = text;
    searchModel.searchText = text;
  };
  return {
    type(text: string) {
      searchModel.searchInputBoxText = text;
      clearTimeout(waiting.current);
      waiting.current = setTimeout(() => {
        searchModel.searchText = text;
        searchModel.keywordConfirmationAnalytics(text, false);
        menuList.menuSearchDebounceHandler(text);
      }, pause);
    },
    clear: () => show(""),
    suggest(word: string) {
      show(word);
      searchModel.keywordConfirmationAnalytics(word.toLowerCase(), true);
    },
  };
}
