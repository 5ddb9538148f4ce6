import type { AppUtil } from "../../platform/app-util";
import type { Device } from "../../platform/device/device";

/** Reports the app's routes to the bridge, the crash reporter and the screen view count. */
export class RouteReports {
  current = "";

  constructor(
    private readonly device: Pick<Device, "crashReporter" | "screenViews">,
    private readonly appUtil: Pick<AppUtil, "setCurrentRoute">,
  ) {}

  begin(name = "") {
    this.current = name;
    this.appUtil.setCurrentRoute(name);
    this.device.crashReporter.log("App mounted.");
  }

  change(name = "") {
    this.device.crashReporter.setAttribute("lastNavigationRoute", this.current);
    if (name === this.current) return;
    this.current = name;
    this.appUtil.setCurrentRoute(name);
    this.device.screenViews.logScreenView(name);
  }
}
