import { Root } from "vornix/core/root";

/** Restarts by reloading the page. */
export class SiteRoot extends Root {
  override async reloadApp() {
    this.platformUtil.navReload();
  }
}
