import { Root } from "vornix/core/root";

/** On a web site a new start is a new load of the page, with which the stores of its key are made. */
export class SiteRoot extends Root {
  override async reloadApp() {
    this.platformUtil.navReload();
  }
}
