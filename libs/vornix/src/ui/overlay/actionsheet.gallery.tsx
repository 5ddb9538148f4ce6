import { Text } from "../elements/text";
import { Actionsheet, ActionsheetContent } from "./actionsheet";
import { ActionsheetItem } from "./actionsheet-item";
import { GalleryStage } from "./gallery-stage";

export function Sheet() {
  return (
    <GalleryStage>
      <Text>The screen beneath.</Text>
      <Actionsheet isOpen onClose={() => {}}>
        <ActionsheetContent>
          <ActionsheetItem>Call the restaurant</ActionsheetItem>
          <ActionsheetItem>Get directions</ActionsheetItem>
          <ActionsheetItem isDisabled>Order again</ActionsheetItem>
        </ActionsheetContent>
      </Actionsheet>
    </GalleryStage>
  );
}

export function WithoutAWayOut() {
  return (
    <GalleryStage>
      <Actionsheet isOpen>
        <ActionsheetContent>
          <Text>Nothing but its own controls closes this one.</Text>
        </ActionsheetContent>
      </Actionsheet>
    </GalleryStage>
  );
}
