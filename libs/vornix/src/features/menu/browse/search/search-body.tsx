import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { RecommendationsSlider } from "../cards/recommendations-slider";
import { MenuCategoryList } from "./menu-category-list";
import type { MenuSearchProps } from "./menu-search";
import { SearchResults } from "./search-results";

interface SearchBodyProps extends MenuSearchProps {
  onClose: () => void;
  suggest: (word: string) => void;
}

/** The search results. If there are none, the menu's categories and other suggestions. */
export const SearchBody = observer(function SearchBody(props: SearchBodyProps) {
  const { onClose, suggest, ...categories } = props;
  const isWide = !useIsNarrow();
  const { searchModel, menuListModel } = useMenuList();
  const { searchItems, searchText } = searchModel;
  if (searchItems.length) {
    return (
      <SearchResults
        data={searchItems}
        handleNavigateToCategory={props.onItemPress}
        searchValue={searchText}
      />
    );
  }
  const { recommendations } = menuListModel;
  const showsPicks =
    searchText !== "" && searchModel.showYouMayAlsoLikeBanner && recommendations.length > 0;
  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={isWide ? wide : undefined}
      flex={1}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      <NoResultFound />
      <SuggestedSearches onPress={suggest} />
      <Section title={t("menu_search_categories_lablel", "Menu Categories")}>
        <MenuCategoryList {...categories} closeModal={onClose} />
      </Section>
      {showsPicks && (
        <>
          {!isWide && <Divider bg="themeSectionSeparator" />}
          <Section title={t("menu_search_recommendation_lablel", "Guest Picks")}>
            <Box mx={-5}>
              <RecommendationsSlider isMenuSearch items={recommendations} onClose={onClose} />
            </Box>
          </Section>
        </>
      )}
    </ScrollView>
  );
});

const wide = { alignSelf: "center", width: "71%" } as const;

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box px={5} py={4} space={2}>
    <Text accessibilityRole="header" fontSize={16} variant="title">
      {title}
    </Text>
    {children}
  </Box>
);

const NoResultFound = observer(() => {
  const isWide = !useIsNarrow();
  const { searchInputBoxText, searchText } = useMenuList().searchModel;
  const searched = isWide ? searchText : searchText && searchInputBoxText;
  if (!searched) return null;
  return (
    <Box accessibilityLiveRegion="polite" bg="noResultFoundMenuSearchBg" px={5} py={3}>
      <Text color="noResultTextColor">{`No Results for '${searched}'`}</Text>
    </Box>
  );
});

const SuggestedSearches = observer(({ onPress }: { onPress: (word: string) => void }) => {
  const isWide = !useIsNarrow();
  const words = useMenuList().searchModel.suggestedSearches.map(capitalised);
  if (!words.length) return null;
  return (
    <>
      <Section title={t("menu_search_suggested_search_label", "Suggested Searches")}>
        <HStack flexWrap="wrap">
          {words.map((word, index) => (
            <Pressable
              accessibilityRole="button"
              // biome-ignore lint/suspicious/noArrayIndexKey: a word may occur twice
              key={`${word}${index}`}
              minHeight="44px"
              onPress={() => onPress(word)}
              variant="suggestedSearchPill"
            >
              <Text color="suggestedSearchTextColor" variant="menuSearchSuggestSearchText">
                {word}
              </Text>
            </Pressable>
          ))}
        </HStack>
      </Section>
      {!isWide && <Divider bg="themeSectionSeparator" />}
    </>
  );
});

const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);
