import { runInAction } from "mobx";
import { useStore } from "vornix/core/use-store";
import type { MenuSearchEntry } from "vornix/features/menu/listing/search-index";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { dishAddress, showDish } from "../../show-dish";
import { DishPicture } from "../cards/dish-picture";
import { HighlightSearched } from "./highlight-searched";

interface SearchItemCardProps {
  item: MenuSearchEntry;
  searchValue: string;
  handleNavigateToCategory: (code: string) => void;
}

/** A search result. Opens the dish, or scrolls to its category if the dish has no page. */
export function SearchItemCard(props: SearchItemCardProps) {
  const { item, searchValue, handleNavigateToCategory } = props;
  const { id, name, slug, breadCrumbSlug, category, isImageSupported } = item;
  const { platformUtil } = useStore();
  const { isApp, menuDetailModel, searchModel } = useMenuList();
  const hasPage = slug.includes("/");

  const open = () =>
    runInAction(() => {
      if (!hasPage) handleNavigateToCategory(breadCrumbSlug.split("/")[0]);
      else if (isApp) showDish(platformUtil, slug);
      if (isApp) menuDetailModel.selectedItemSlug = breadCrumbSlug;
      searchModel.showSearchModal = false;
      if (isApp) return;
      searchModel.searchText = "";
      searchModel.searchInputBoxText = "";
      const [primary = "", second = "", third = ""] = category.split(" > ");
      searchModel.menuSearchItemClickedAnalytics(searchValue, id, name, primary, second, third);
    });
  const link = useSiteLink(dishAddress(slug), {
    dataLinkInfo: `menu listing | ${name}`,
    onPress: open,
  });
  return (
    <Pressable
      _pressed={{ bg: "background.100" }}
      accessibilityLabel={name}
      alignItems="center"
      borderBottomWidth={1}
      borderColor="themeSectionSeparator"
      direction="row"
      px={5}
      py={3}
      space={3}
      {...(hasPage ? link : { onPress: open })}
    >
      {isImageSupported && (
        <Box
          height="76px"
          overflow="hidden"
          radiusValue={5}
          variant="borderRadiusValue"
          width="90px"
        >
          <DishPicture alt="" imageURL={item.imageURL} />
        </Box>
      )}
      <Box flex={1} space={1}>
        <HighlightSearched kind="name" searchValue={searchValue} text={name} />
        <HighlightSearched kind="category path" searchValue={searchValue} text={category} />
        <HighlightSearched
          kind="description"
          noOfLines={2}
          searchValue={searchValue}
          text={item.description}
        />
      </Box>
    </Pressable>
  );
}
