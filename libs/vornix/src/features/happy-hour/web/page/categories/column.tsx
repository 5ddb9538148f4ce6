import { Fragment } from "react";
import type { HappyHourCategory, HappyHourProduct } from "vornix/api/types/happy-hour-types";
import type { CategorySection } from "vornix/foundation/brands/happy-hour-page";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { HtmlText } from "../html-text";
import { TitleOnStroke } from "./title-on-stroke";

type ProductConfig = NonNullable<CategorySection["productConfig"]>;

interface ColumnProps {
  section: CategorySection;
  categories: HappyHourCategory[];
}

/** Shows categories side by side in wide windows, with the products of each below one another. */
export function Column({ section, categories }: ColumnProps) {
  const { categoryID = [], productConfig = {} } = section;
  const isNarrow = useIsNarrow();
  const isOneOfSeveral = categoryID.length > 1;
  return (
    <KVContainer
      direction={{ base: "vertical", md: "horizontal" }}
      gap={{ base: 8, md: 0 }}
      halign="center"
      // Windows narrower than `lg` have no room for a wide margin.
      px={{ base: 6, lg: isOneOfSeveral ? "180px" : 6 }}
      py={6}
    >
      {categories.map((category, index) => (
        <Fragment key={category.id}>
          {index > 0 && !isNarrow && <Divider variant="hh_twoColumnProductsDivider" />}
          <Box flex={isNarrow ? undefined : 1}>
            <TitleOnStroke
              title={category.displayName}
              variant={isOneOfSeveral ? "hh_twoColumnItemTitle" : "hh_columnItemTitle"}
            />
            {category.description ? (
              <HtmlText
                html={category.description}
                variant={
                  productConfig.useDisclaimerStyle
                    ? "hh_twoColumnLegalDesclaimerText"
                    : "hh_twoColumnDescription"
                }
              />
            ) : null}
            {category.products?.map((product, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two products may have the same name
              <Fragment key={place}>
                <KVSpacer />
                <Product {...productConfig} product={product} />
              </Fragment>
            ))}
          </Box>
        </Fragment>
      ))}
    </KVContainer>
  );
}

function Product({ product, showCal, showPrice }: ProductConfig & { product: HappyHourProduct }) {
  const { displayName, calorie, price, description } = product;
  return (
    <Box alignSelf="center" maxWidth="750px">
      <Text variant="hh_twoColumnProductsDisplayName">
        {displayName}
        {showCal && calorie ? (
          <Text variant="hh_twoColumnProductsCalorie">{`\u00a0(${calorie})`}</Text>
        ) : null}
        {showPrice && price ? (
          <Text variant="hh_twoColumnProductsPrice">{`\u00a0| ${price}`}</Text>
        ) : null}
      </Text>
      <Divider aria-hidden variant="hh_item_description_spacer" />
      {description ? (
        <HtmlText html={description} variant="hh_twoColumnProductsDescription" />
      ) : null}
    </Box>
  );
}
