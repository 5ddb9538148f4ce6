import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";

export const RestaurantAboutSection = ({ description }: { description?: string }) => (
  <Box px={4} py={6}>
    <Text aria-level={2} role="heading" variant="restaurantDetails_RestAbout_TitleText">
      {t("text.restdetails.restabout.title", "About")}
    </Text>
    <Text variant="restaurantDetails_RestAbout_DescText">{description}</Text>
  </Box>
);
