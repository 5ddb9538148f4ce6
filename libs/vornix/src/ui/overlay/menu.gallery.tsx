import { Button } from "../elements/button";
import { GalleryStage } from "./gallery-stage";
import { Menu, MenuItem } from "./menu";

const label = "Order options";
const actions = ["Order again", "Rename"];
const missing = "Delete";

export function Actions() {
  return (
    <GalleryStage>
      <Menu trigger={(trigger) => <Button {...trigger}>{label}</Button>}>
        {actions.map((action) => (
          <MenuItem key={action}>{action}</MenuItem>
        ))}
        <MenuItem isDisabled>{missing}</MenuItem>
      </Menu>
    </GalleryStage>
  );
}
