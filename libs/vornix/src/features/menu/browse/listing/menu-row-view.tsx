import { observer } from "mobx-react-lite";
import { memo } from "react";
import type {
  DecodedMenuCategory,
  DecodedMenuSubCategory,
} from "vornix/features/menu/listing/decoded-menu";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { MenuListingView } from "../cards/menu-listing-view";
import { useMenuWidth } from "../cards/use-menu-width";
import { categoryPage } from "../category-page";
import {
  SectionHeaderNew,
  SectionHeaderWithImage,
  SubSectionHeaderNew,
  SubSubSectionHeader,
  useSectionPicture,
} from "../sections/section-headers";
import { ExternalWineListLink, HappyHourMenuLink } from "../sections/section-links";
import type { MenuRow } from "./menu-rows";

interface MenuRowViewProps {
  row: MenuRow;
  /** Set it to false to delay the loading of the dishes' pictures. */
  isInView?: boolean;
}

export const MenuRowView = memo(({ row, isInView }: MenuRowViewProps) => (
  <Box alignItems="center" px={{ base: "16px", md: 0 }}>
    <Box width={useMenuWidth()}>
      <Content isInView={isInView} row={row} />
    </Box>
  </Box>
));

function Content({ row, isInView }: MenuRowViewProps) {
  switch (row.kind) {
    case "category":
      return <CategoryHeader category={row.category} />;
    case "sub-category":
      return <SubCategoryHeader parentSlug={row.parentSlug} subCategory={row.subCategory} />;
    case "sub-sub-category":
      return (
        <SubSubSectionHeader
          isFirstSubSubCategory={row.isFirst}
          subSubCategoryName={row.subSubCategory.name}
        />
      );
    case "page link":
      return <HappyHourMenuLink category={row.category} />;
    case "wine list link":
      return <ExternalWineListLink />;
    case "dishes":
      return (
        <>
          <MenuListingView
            isCategoryListView={row.isInformation}
            isInView={isInView}
            items={row.items}
          />
          {!row.isLast && <LineEnd isInformation={row.isInformation} />}
        </>
      );
  }
}

const LineEnd = observer(({ isInformation }: { isInformation: boolean }) => {
  const { isGridView, isImageDisplayed } = useMenuList().menuListModel;
  if (isInformation) return <Box height={3} />;
  return isGridView || isImageDisplayed ? null : <Divider bg="themeSectionSeparator" />;
});

const CategoryHeader = observer(({ category }: { category: DecodedMenuCategory }) => {
  const menuList = useMenuList();
  const { menuListModel } = menuList;
  const { code, name, externalLinkUrl, longDescription, subCategories } = category;
  const picture = useSectionPicture(category);
  if (picture && menuListModel.showCategoryHeroImages)
    return <SectionHeaderWithImage longDescription={longDescription} picture={picture} />;
  const hasSub = subCategories.length > 0;
  const hasWebPage = hasSub && externalLinkUrl;
  const hours = menuListModel.happyHourDescription.replaceAll("\n", "<br>");
  return (
    <SectionHeaderNew
      externalLinkUrl={hasWebPage ? categoryPage(menuList, category) : undefined}
      hasSub={hasSub}
      longDescription={hasWebPage ? hours : longDescription}
      sectionName={name}
      slug={`/menu/${code}`}
    />
  );
});

interface SubCategoryHeaderProps {
  subCategory: DecodedMenuSubCategory;
  parentSlug: string;
}

const SubCategoryHeader = observer(({ subCategory, parentSlug }: SubCategoryHeaderProps) => {
  const { showCategoryHeroImages } = useMenuList().menuListModel;
  const { code, name, longDescription } = subCategory;
  const picture = useSectionPicture(subCategory);
  if (picture && showCategoryHeroImages)
    return <SectionHeaderWithImage longDescription={longDescription} picture={picture} />;
  return (
    <SubSectionHeaderNew
      longDescription={longDescription}
      slug={`/menu/${parentSlug}/${code}`}
      subCategoryName={name}
    />
  );
});
