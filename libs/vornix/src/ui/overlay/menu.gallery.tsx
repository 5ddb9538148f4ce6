import { Button } from "../elements/button";
import { GalleryStage } from "./gallery-stage";
import { Menu, MenuItem } from "./menu";

export function Actions() {
  return (
    <GalleryStage>
      <Menu trigger={(trigger) => <Button {...trigger}>Order options</Button>}>
        <MenuItem>Order again</MenuItem>
        <MenuItem>Rename</MenuItem>
        <MenuItem isDisabled>Delete</MenuItem>
      </Menu>
    </GalleryStage>
  );
}
