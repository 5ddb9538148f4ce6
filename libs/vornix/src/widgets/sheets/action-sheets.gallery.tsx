import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { Stage } from "../../../../../gallery/stage";
import { ActionSheetView } from "./action-sheet-view";
import { ActionSheetViewHeader } from "./action-sheet-view-header";
import { ActionSheetWrapper } from "./action-sheet-wrapper";

const nothing = () => {};
const content = (
  <Box p={4} space={4}>
    <Text>Content of the screen's own</Text>
    <Button>SAVE</Button>
  </Box>
);

export const Wrapper = () => (
  <Stage isScreen>
    <ActionSheetWrapper
      isOpen
      onClose={nothing}
      renderContent={content}
      showCloseIcon
      title={<Text fontSize={20}>Number of Guests</Text>}
    />
  </Stage>
);

function AccountSheet() {
  const slot = "myAccount_editFields_actionSheetContent";
  return (
    <ActionSheetView
      contentProps={useToken<StyleRecord>("components.ActionsheetContent.variants", slot)}
      isOpen
      onClose={nothing}
      renderContent={<Box bg="role.card">{content}</Box>}
      title={
        <ActionSheetViewHeader
          onClose={nothing}
          titleText="Geburtsdatum und Telefonnummer nachträglich ändern"
        />
      }
    />
  );
}

export const WithHeader = () => (
  <Stage isScreen>
    <AccountSheet />
  </Stage>
);
