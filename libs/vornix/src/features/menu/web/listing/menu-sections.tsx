import { observer } from "mobx-react-lite";
import { type Ref, useImperativeHandle } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { useMenuRows } from "../../browse/listing/use-menu-rows";
import { CategorySection } from "./category-section";
import { MenuEnd } from "./menu-end";
import { useGrowingMenu } from "./use-growing-menu";

export interface MenuSectionsRef {
  /** Renders the menu up to a category that may not have rendered yet. */
  renderUpTo: (name: string) => void;
}

interface MenuSectionsProps {
  /** The category or subcategory in the page's URL, such as "soups" or "drinks/beer". */
  place: string;
  ref: Ref<MenuSectionsRef>;
}

export const MenuSections = observer(function MenuSections({ place, ref }: MenuSectionsProps) {
  const { categories, isGridView } = useMenuList().menuListModel;
  const rows = useMenuRows(isGridView ? 3 : 6);
  const { drawn, renderUpTo, isWhole } = useGrowingMenu(rows, place);
  useImperativeHandle(ref, () => ({ renderUpTo }), [renderUpTo]);
  const shown = rows.slice(0, drawn);
  return (
    <>
      <Box pt={{ base: 3, md: 12 }}>
        {categories.slice(0, (shown.at(-1)?.categoryIndex ?? -1) + 1).map((category, index) => (
          <CategorySection
            category={category}
            key={category.code}
            rows={shown.filter(({ categoryIndex }) => categoryIndex === index)}
          />
        ))}
      </Box>
      {isWhole && <MenuEnd />}
    </>
  );
});
