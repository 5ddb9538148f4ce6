import { observer } from "mobx-react-lite";
import type { CategorySection } from "vornix/foundation/brands/happy-hour-page";
import { categoriesOf } from "../../categories";
import { useHappyHour } from "../../use-happy-hour";
import { Column } from "./column";
import { Row } from "./row";
import { VirtualCategory } from "./virtual-category";

export const CategoryTemplate = observer(function CategoryTemplate(section: CategorySection) {
  const { selectedRestaurantHappyHourDetails: details } = useHappyHour().happyHourModel;
  const categories = categoriesOf(section, details?.categories);
  switch (section.template) {
    case "COLUMN":
      return <Column categories={categories} section={section} />;
    case "ROW":
      return <Row categories={categories} />;
    case "VIRTUAL_CATEGORY_NAME":
      return <VirtualCategory displayName={details?.virtualCategoryName} />;
    default:
      return null;
  }
});
