import { Text } from "../elements/text";
import { GalleryStage } from "./gallery-stage";
import { Tooltip } from "./tooltip";

export function OnAText() {
  return (
    <GalleryStage>
      <Tooltip hasArrow label="Prices may be higher at the airport." openDelay={100}>
        <Text>$ 14.50</Text>
      </Tooltip>
    </GalleryStage>
  );
}
