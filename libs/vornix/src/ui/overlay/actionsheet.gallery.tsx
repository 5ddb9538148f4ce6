import { Text } from "../elements/text";
import { Actionsheet, ActionsheetContent } from "./actionsheet";
import { ActionsheetItem } from "./actionsheet-item";
import { GalleryStage } from "./gallery-stage";

const actions = ["Call the restaurant", "Get directions"];
const missing = "Order again";

export function Sheet() {
  return (
    <GalleryStage>
      <Text>The screen beneath.</Text>
      <Actionsheet isOpen onClose={() => {}}>
        <ActionsheetContent>
          {actions.map((action) => (
            <ActionsheetItem key={action}>{action}</ActionsheetItem>
          ))}
          <ActionsheetItem isDisabled>{missing}</ActionsheetItem>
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
