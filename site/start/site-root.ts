import { Root } from "vornix/core/root";

/** On the site a new start is a new load of the page, and the stores of its key are made with it. */
export class SiteRoot extends Root {
  override async reloadApp() {
    this.platformUtil.navReload();
  }
}
