import { Text } from "../elements/text";
import { Actionsheet, ActionsheetContent } from "./actionsheet";
import { GalleryStage } from "./gallery-stage";

export function Sheet() {
  return (
    <GalleryStage>
      <Text>The screen beneath.</Text>
      <Actionsheet isOpen onClose={() => {}}>
        <ActionsheetContent>
          <Text>A touch beside the sheet closes it.</Text>
        </ActionsheetContent>
      </Actionsheet>
    </GalleryStage>
  );
}

export function WithoutCloseButton() {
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
