import type { HappyHourCategory, HappyHourProduct } from "vornix/api/types/happy-hour-types";
import { chunkArray } from "vornix/foundation/lists";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVImage } from "vornix/widgets/kv/kv-image";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { getTextFromHtml } from "vornix/widgets/layout/text-from-html";
import { TitleOnStroke } from "./title-on-stroke";

/** Shows categories with pictures of their products, side by side in wide windows. */
export const Row = ({ categories }: { categories: HappyHourCategory[] }) => (
  <KVContainer
    direction={{ base: "vertical", md: "horizontal" }}
    gap={8}
    halign="center"
    px={6}
    py={6}
  >
    {categories.map((category) => (
      <Category key={category.id} {...category} />
    ))}
  </KVContainer>
);

function Category({ displayName, description, legalDisclaimer, products }: HappyHourCategory) {
  return (
    <Box flex={{ md: 1 }}>
      <TitleOnStroke title={displayName} variant="hh_twoColumnItemTitle" />
      <Box alignItems="center">
        <PlainText html={description} variant="hh_twoColumnDescription" />
        <PlainText html={legalDisclaimer} variant="hh_twoColumnLegalDesclaimerText" />
      </Box>
      <KVSpacer />
      {chunkArray(products ?? [], 4).map((row, place) => (
        <KVContainer
          direction={{ base: "vertical", lg: "horizontal" }}
          halign="center"
          // biome-ignore lint/suspicious/noArrayIndexKey: two products may have the same name
          key={place}
          width="100%"
        >
          {row.map((product, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            <Product key={index} {...product} />
          ))}
        </KVContainer>
      ))}
    </Box>
  );
}

const pictureSize = { base: "100px", md: "200px" };

function Product(product: HappyHourProduct) {
  const { displayName, calorie, description, smallImageUrl, largeImageUrl } = product;
  const isNarrow = useIsNarrow();
  const picture = isNarrow ? smallImageUrl : largeImageUrl;
  return (
    <Box alignItems="center" flex={{ lg: 1 }} maxWidth={{ lg: "30%" }} px={3} py={4}>
      {picture ? (
        <KVImage
          URI={picture}
          alt=""
          height={pictureSize}
          resizeMode="contain"
          width={pictureSize}
        />
      ) : null}
      <KVSpacer />
      <Text variant="hh_row_product_display_name">{displayName}</Text>
      {calorie ? <Text variant="hh_row_product_calorie_text">{`(${calorie})`}</Text> : null}
      <KVSpacer />
      <PlainText html={description} variant="hh_row_product_desc" />
    </Box>
  );
}

/** Renders the text without its HTML tags. */
const PlainText = ({ html, variant }: { html?: string; variant: VariantName }) =>
  html ? <Text variant={variant}>{getTextFromHtml({ htmlContent: html })}</Text> : null;
