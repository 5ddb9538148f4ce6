import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import type { OptionProps } from "../../choice-props";
import { ChoicesHeader } from "./choices-header";
import { SheetScroll } from "./sheet-scroll";
import type { NestedChoices } from "./use-nested-choices";

interface ChoiceSheetProps {
  option: OptionProps;
  choices: NestedChoices;
  /** Adds a button that closes the sheet and keeps the option, even if a choice is missing. */
  hasConfirm?: boolean;
}

/** The sheet with the groups within an option. */
export function ChoiceSheet({ option, choices, hasConfirm = false }: ChoiceSheetProps) {
  const { description, properties, onSelect, Choices } = option;
  const chosen = properties.flatMap(({ selectedDescription }) => selectedDescription || []);
  return (
    <Actionsheet isOpen={choices.isExpanded} onClose={choices.leave}>
      <ActionsheetContent
        _web={{ maxHeight: "75vh" }}
        bg="podBackground"
        hasHandle={false}
        px={0}
        py={0}
        variant="topRounded"
      >
        <ChoicesHeader onClose={choices.leave} title={description} />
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
