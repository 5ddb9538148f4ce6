import { AppState, Platform } from "react-native";
import { expect, test, vi } from "vitest";

type Listener = (message: object) => unknown;
const phone = vi.hoisted(() => ({}) as { show: Listener; runTask: Listener });

vi.mock("expo-notifications", () => ({
  IosAuthorizationStatus: {},
  setNotificationHandler() {},
  addNotificationReceivedListener(listener: Listener) {
    phone.show = listener;
  },
  registerTaskAsync: async () => null,
  cancelScheduledNotificationAsync: null,
  dismissNotificationAsync: null,
}));
vi.mock("expo-task-manager", () => ({
  defineTask(_: string, task: Listener) {
    phone.runTask = task;
  },
}));

test("on Android, a push message reaches the app once, in the foreground and in the background", async () => {
  Object.assign(Platform, { OS: "android" });
  const { pushService } = await import("./notifications");
  const receive = vi.fn(async () => {});
  pushService.onMessage(receive);
  const state = vi.spyOn(AppState, "currentState", "get").mockReturnValue("active");
  phone.show({ request: { content: {}, trigger: { type: "push" } } });
  phone.runTask({ data: { data: {} } });
  expect(receive).toHaveBeenCalledTimes(1);
  state.mockReturnValue("background");
  phone.runTask({ data: { data: {} } });
  expect(receive).toHaveBeenCalledTimes(2);
});
