import { autorun } from "mobx";
import type { SimulatedNotifications } from "../simulated/notifications";
import type { PhoneState } from "../simulated/phone-state";
import { element } from "./element";

/**
 * Shows notifications as banners at the top. Pressing a banner passes its notification to the app.
 */
export function showBanners(phone: PhoneState, notifications: SimulatedNotifications) {
  const list = element("div", { className: "system-banners", role: "log" });
  document.body.append(list);
  autorun(() => {
    const banners = phone.shown.map(({ id, notification }) =>
      element(
        "button",
        { onclick: () => notifications.press(id) },
        element("strong", { textContent: notification.title ?? "" }),
        element("span", { textContent: notification.body ?? "" }),
      ),
    );
    list.replaceChildren(...banners);
  });
  setInterval(() => notifications.showDue(), 1_000);
}
