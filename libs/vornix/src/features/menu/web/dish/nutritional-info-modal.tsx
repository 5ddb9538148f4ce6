import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useWindowDimensions } from "react-native";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import {
  ModalBody,
  ModalCloseButton,
  ModalContent,
  ModalHeader,
} from "vornix/ui/overlay/modal-parts";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { NutritionFacts } from "../../item-page/head/nutritional-info-bottom-sheet";
import { useDetailModel } from "../../item-page/place";

export const NutritionalInfoModal = observer(function NutritionalInfoModal() {
  const model = useDetailModel("menu-details");
  const { name = "" } = model.menuItem;
  const { height } = useWindowDimensions();
  const isNarrow = useIsNarrow();
  const allergens = t("text.nutrition_allergen", "");
  const more = t("text.nutrition_more", "");
  // The browser's back button can leave the page without closing the dialog.
  useEffect(() => () => model.setShowNutritionalInfo(false), [model]);
  return (
    <Modal isOpen={model.showNutritionalInfo} onClose={() => model.setShowNutritionalInfo(false)}>
      <ModalContent
        height={isNarrow ? `${height}px` : undefined}
        maxWidth={isNarrow ? "100%" : "375px"}
        width="100%"
      >
        <ModalHeader>
          <Text color="primary.100" fontFamily="headingSecondary" fontSize="xl" textAlign="center">
            Nutritional Info
          </Text>
          <Text textAlign="center" variant="nutritionalModalItemName">
            {name}
          </Text>
        </ModalHeader>
        <ModalCloseButton />
        <Divider bg="themeSectionSeparator" />
        <ModalBody pb={6} space={4}>
          <NutritionFacts name={name} />
          <Text variant="nutritionalInfoBottomSheetQuestion">
            {t("text.nutrition_question", "")}
          </Text>
          {allergens ? <HtmlComp innerHtml={allergens} /> : null}
          {more ? (
            <HStack alignItems="center" space={2}>
              <BrandIcon alt="" height={20} iconName="file-pdf" width={20} />
              <HtmlComp innerHtml={more} />
            </HStack>
          ) : null}
        </ModalBody>
      </ModalContent>
    </Modal>
  );
});
