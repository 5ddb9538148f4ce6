import { memo, useEffect, useRef, useState } from "react";
import type { View } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { MenuRowView } from "../../browse/listing/menu-row-view";
import type { MenuRow } from "../../browse/listing/menu-rows";
import type { DecodedMenuCategory } from "../../listing/decoded-menu";

interface CategorySectionProps {
  category: DecodedMenuCategory;
  rows: readonly MenuRow[];
}

/** A category of the menu with its dishes. The page finds it by its id to scroll there. */
export const CategorySection = ({ category, rows }: CategorySectionProps) => (
  <Box nativeID={category.code} role="region" aria-label={category.name} variant="categoryBox">
    {rows.map((row) => (
      <Row category={category.code} key={row.key} row={row} />
    ))}
  </Box>
);

const Row = memo(function Row({ row, category }: { row: MenuRow; category: string }) {
  if (row.kind === "dishes") return <Dishes row={row} />;
  const place = row.kind === "sub-category" ? `${category}/${row.subCategory.code}` : undefined;
  return (
    <Box nativeID={place}>
      <MenuRowView row={row} />
    </Box>
  );
});

/** A row of dishes. Their pictures load once the row is near the visible area. */
function Dishes({ row }: { row: MenuRow }) {
  const area = useRef<View>(null);
  const [isNear, setIsNear] = useState(false);
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => entries.some((entry) => entry.isIntersecting) && setIsNear(true),
      { rootMargin: "100% 0px" },
    );
    observer.observe(area.current as unknown as HTMLElement);
    return () => observer.disconnect();
  }, []);
  return (
    <Box ref={area}>
      <MenuRowView isInView={isNear} row={row} />
    </Box>
  );
}
