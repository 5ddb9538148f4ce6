import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { getTextFromHtml } from "vornix/widgets/layout/text-from-html";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const disclaimer = `
<p>Our kitchens are not gluten free. Dishes made without gluten may come into contact with it, so we
cannot ensure that any item is free of gluten. Please tell your server if you avoid it.</p>
<p>2,000 calories a day is used for general nutrition advice, but calorie needs vary. Additional
nutrition information available upon request.&nbsp;</p>
<p>(V) Vegetarian Options</p>
Alcohol is available at select locations only, where permitted by law. Availability, price and
quantity limits vary by location. Purchase online (not available at all locations), by phone and/or
through Lotside Pickup. Food purchase required at select locations. Must be 21 or older with a valid I.D.`;

/** The legal note at the end of the menu. */
export const MenuFooter = () => (
  <HStack alignItems="flex-start" px={4} py={4} space={2}>
    <BrandIcon alt="" height={20} iconName="info-circle" width={20} />
    <Text color="themeGrey" flex={1} fontSize={12} fontWeight={300}>
      {getTextFromHtml({ htmlContent: t("text.legal_disclaimer", disclaimer) })}
    </Text>
  </HStack>
);
