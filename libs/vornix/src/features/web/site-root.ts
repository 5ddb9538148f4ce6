import { Root } from "vornix/core/root";

/** The root store for web pages. `reloadApp` reloads the page. */
export class SiteRoot extends Root {
  override async reloadApp() {
    this.platformUtil.navReload();
  }
}
