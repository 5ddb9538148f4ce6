import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { widened } from "vornix/widgets/layout/touch-area";
import { SheetTitle } from "vornix/widgets/sheets/sheet-title";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { OptionProps } from "../../choice-props";
import { SheetScroll } from "./sheet-scroll";
import type { NestedChoices } from "./use-nested-choices";

interface ChoiceSheetProps {
  option: OptionProps;
  choices: NestedChoices;
  /** Ends with a button that keeps the option, whatever is missing. */
  hasConfirm?: boolean;
}

/** The choices within an option, in a sheet over the page. */
export function ChoiceSheet({ option, choices, hasConfirm = false }: ChoiceSheetProps) {
  const { description, properties, onSelect, Choices } = option;
  const chosen = properties.flatMap(({ selectedDescription }) => selectedDescription || []);
  return (
    <Actionsheet isOpen={choices.isExpanded} onClose={choices.leave}>
      <ActionsheetContent bg="podBackground" hasHandle={false} px={0} py={0} variant="topRounded">
        <HStack alignItems="center" px={4} py={4} space={4}>
          <SheetTitle flex={1} fontSize={16} fontWeight={500} noOfLines={1}>
            {description}
          </SheetTitle>
          <Pressable
            accessibilityLabel={t("accessibility.button.option_sheet_close", "close")}
            onPress={choices.leave}
            {...widened(10)}
          >
            <BrandIcon alt="" height={25} iconName="close" width={25} />
          </Pressable>
        </HStack>
        {!hasConfirm && chosen.length > 0 && (
          <Text fontSize={12} fontWeight={300} mb={2} mt={-2} px={4}>
            {`(${chosen.join(", ")})`}
          </Text>
        )}
        <SheetScroll>
          <Choices onSelect={onSelect} properties={properties} />
          {hasConfirm && (
            <Button
              bg={
                choices.isComplete
                  ? "menuCustomisationButtonColor"
                  : "mobileOrderDetailsDisabledButton"
              }
              borderRadius="full"
              mx={4}
              my={4}
              onPress={choices.close}
              _text={{ color: "white", textTransform: "uppercase" }}
            >
              Confirm
            </Button>
          )}
        </SheetScroll>
      </ActionsheetContent>
    </Actionsheet>
  );
}
