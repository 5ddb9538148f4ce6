import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { getEnvProps } from "vornix/foundation/environment";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { SheetTitle } from "vornix/widgets/sheets/sheet-title";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { IconButton } from "vornix/widgets/small/icon-button";
import { findLink } from "../../link-in-text";
import { siteAddress } from "../../site-address";
import { useDetailModel } from "../place";
import { factValue } from "./fact-value";

interface NutritionalInfoBottomSheetProps {
  isVisible: boolean;
  onClose: () => void;
  name: string;
}

interface Fact {
  name: string;
  property: string;
  value?: string | number;
}

const longestName = 40;
const shortened = 34;

export function NutritionalInfoBottomSheet(props: NutritionalInfoBottomSheetProps) {
  const { isVisible, onClose, name } = props;
  return (
    <Actionsheet isOpen={isVisible} onClose={onClose}>
      <ActionsheetContent hasHandle={false} p={0} variant="topRounded">
        <Box alignItems="center" pb={3} pt={4} px="52px" space={1}>
          <SheetTitle variant="title" fontSize="xl" role="heading">
            Nutrition Info
          </SheetTitle>
          <Text textAlign="center">
            {name.length > longestName ? `${name.slice(0, shortened)}...` : name}
          </Text>
          <IconButton
            iconName="close-icon-black"
            iconSize={19}
            label="close-icon"
            onPress={() => onClose()}
            position="absolute"
            right={1}
            top={2}
          />
        </Box>
        <Divider bg="themeSectionSeparator" />
        <ScrollView flexGrow={0} showsVerticalScrollIndicator={false}>
          <Box p={5} space={4}>
            <NutritionFacts name={name} />
            <Questions />
          </Box>
        </ScrollView>
      </ActionsheetContent>
    </Actionsheet>
  );
}

export const NutritionFacts = observer(function NutritionFacts({ name }: { name: string }) {
  const { menuItem, nutritionalInfo } = useDetailModel("menu-details");
  // While the dish loads, the model may still hold the previous dish.
  if (menuItem.name !== name || !nutritionalInfo.length) return null;
  return (
    <>
      {nutritionalInfo.map(({ ingredientName, facts }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: sizes of a dish share its name
        <Box key={index} space={2}>
          <Text fontWeight={600}>{ingredientName}</Text>
          {((facts ?? []) as Fact[]).map((fact) => (
            <HStack key={fact.name} justifyContent="space-between" space={4}>
              <Text color="themeGrey" flexShrink={1}>
                {fact.property}
              </Text>
              <Text>{factValue(fact.value)}</Text>
            </HStack>
          ))}
        </Box>
      ))}
      <Divider bg="themeSectionSeparator" />
    </>
  );
});

/** Returns the URL of the allergy guide. The environment can set a prefix for it. */
function allergenGuide(href: string) {
  const prefix = getEnvProps().ALLERGEN_NUTRITIONAL_INFO_PREFIX_LINK;
  return prefix && prefix !== "null" ? prefix + href : siteAddress(href);
}

function Questions() {
  const { platformUtil } = useStore();
  const allergens = findLink(t("text.nutrition_allergen", ""));
  const more = findLink(t("text.nutrition_more", ""));
  return (
    <Box space={2}>
      <Text variant="nutritionalInfoBottomSheetQuestion">
        {t(
          "text.nutrition_question",
          "Do you have special food sensitivities, food allergies or needs?",
        )}
      </Text>
      {allergens && (
        <Text variant="nutritionalInfoBottomSheetAllergenInfo">
          {allergens.before}
          <Text
            color="secondary.300"
            onPress={() => platformUtil.openLink(allergenGuide(allergens.href))}
          >
            {allergens.text}
          </Text>
          {allergens.after}
        </Text>
      )}
      {more && (
        <Pressable
          alignItems="center"
          direction="row"
          minHeight="44px"
          onPress={() => platformUtil.openLink(siteAddress(more.href))}
          space={2}
        >
          <BrandIcon height={20} iconName="file-pdf-red" width={20} />
          <Text color="secondary.300">More Nutrition Details</Text>
        </Pressable>
      )}
    </Box>
  );
}
