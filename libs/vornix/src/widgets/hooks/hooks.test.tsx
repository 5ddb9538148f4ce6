// @vitest-environment jsdom
import { act, cleanup, render, renderHook } from "@testing-library/react";
import { observer } from "mobx-react-lite";
import { type ReactNode, useRef } from "react";
import { afterEach, expect, test, vi } from "vitest";
import type { DeviceAuth, PlatformUtil } from "vornix/core/platform-util";
import { Root } from "vornix/core/root";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { StoreProvider } from "vornix/core/use-store";
import { AuthSecurityLevel, AuthType } from "vornix/foundation/auth-types";
import { usePreventPageScroll } from "./page-scroll";
import { useAskForBiometrics } from "./use-ask-for-biometrics";
import { useCombinedRefs } from "./use-combined-refs";
import { useFormInteractionAnalytics } from "./use-form-interaction-analytics";
import { useHeaderHeight } from "./use-header-height";
import { useIsExpanded } from "./use-is-expanded";
import { useLoadMore } from "./use-load-more";
import { fillCardForm } from "./use-scan-credit-card";

afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

function startApp(replaced?: Partial<PlatformUtil>) {
  const memory = createMemoryPlatform(replaced);
  const store = new Root(memory.platform);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={store}>{children}</StoreProvider>
  );
  return { ...memory, store, wrapper };
}

const fingerprint: DeviceAuth = {
  hasHardWare: true,
  isEnrolled: true,
  supportedAuthType: AuthType.FINGERPRINT,
  securityLevel: AuthSecurityLevel.BIOMETRIC,
};

test.each([
  ["a fingerprint, allowed", fingerprint, "Allow", "true", true],
  ["a fingerprint, refused", fingerprint, "Cancel", "false", undefined],
  ["no sensor", { ...fingerprint, hasHardWare: false }, undefined, "false", undefined],
])("biometric consent is saved: %s", async (_name, deviceAuth, choice, saved, result) => {
  const alert = vi.fn<PlatformUtil["showAlert"]>((_title, _message, buttons) => {
    buttons?.find(({ text }) => text === choice)?.onPress?.();
  });
  const { platform, store, wrapper } = startApp({
    deviceAuth,
    isAndroidOrAuthTypeFingerprint: () => true,
    performBiometricAuthentication: async () => true,
    showAlert: alert,
  });
  store.user.deviceAuth = deviceAuth;
  const { result: hook } = renderHook(() => useAskForBiometrics({}), { wrapper });
  expect(await hook.current()).toBe(result);
  expect(alert).toHaveBeenCalledTimes(choice ? 1 : 0);
  const consent = "FINGERPRINT_BIOMETRIC_PERMISSIONS_GRANTED";
  expect(await platform.getFromLocalStorage(consent)).toBe(saved);
});

test("a form reports its start only once each time it is shown", () => {
  const { events, wrapper } = startApp();
  for (const formType of ["contact us", "Receipt lookup"]) {
    const { result, unmount } = renderHook(() => useFormInteractionAnalytics({ formType }), {
      wrapper,
    });
    for (let input = 0; input < 3; input++) act(() => result.current());
    unmount();
  }
  expect(events.map(({ name, data }) => [name, data])).toEqual([
    ["FormStart", { formType: "contact us" }],
    ["FormStart", { formType: "Receipt lookup" }],
  ]);
});

test("a form reports the data of its latest render", () => {
  const { events, wrapper } = startApp();
  let start = () => {};
  const Form = observer(({ formType }: { formType: string }) => {
    start = useFormInteractionAnalytics({ formType });
    return null;
  });
  const { rerender } = render(<Form formType="delivery" />, { wrapper });
  rerender(<Form formType="pickup" />);
  act(() => start());
  expect(events.map(({ data }) => data)).toEqual([{ formType: "pickup" }]);
});

test("the header's height includes the banner only while the banner is shown", () => {
  const { store, wrapper } = startApp();
  store.common.setGlobalBannerHeight(40);
  const height = () => renderHook(useHeaderHeight, { wrapper }).result.current;
  expect(height()).toBe("77px");
  vi.spyOn(store.common, "shouldShowGlobalBanner", "get").mockReturnValue(true);
  expect(height()).toBe("117px");
});

test.each([
  ["opens them when one is missing", { required: true, selected: false }, true],
  ["leaves them closed when all are made", { required: true, selected: true }, false],
  ["leaves them closed when none is needed", { required: false, selected: false }, false],
])("selecting an option with choices %s, and deselecting it closes them", (_, group, isOpen) => {
  const { result, rerender } = renderHook(({ isSelected }) => useIsExpanded(isSelected, [group]), {
    initialProps: { isSelected: false },
  });
  rerender({ isSelected: true });
  expect(result.current[0]).toBe(isOpen);
  act(() => result.current[1](true));
  rerender({ isSelected: false });
  expect(result.current[0]).toBe(false);
});

test("a combined ref sets both refs, also after the forwarded one has changed", () => {
  const seen: unknown[] = [];
  const first = (element: unknown) => void seen.push(element);
  const second = { current: null };
  const { result, rerender } = renderHook(
    ({ forwarded }) => {
      const local = useRef("nothing");
      return { local, combined: useCombinedRefs<string>(forwarded, local) };
    },
    { initialProps: { forwarded: first as typeof first | typeof second } },
  );
  result.current.combined.current = "list";
  expect([seen, result.current.local.current]).toEqual([["list"], "list"]);
  rerender({ forwarded: second });
  expect([seen, second.current, result.current.local.current]).toEqual([
    ["list", null],
    "list",
    "list",
  ]);
});

test("the page scrolls again once the last of two widgets allows it", () => {
  const stop = () => renderHook(() => usePreventPageScroll({ removeScroll: true }));
  const [first, second] = [stop(), stop()];
  first.unmount();
  expect(document.body.style.overflow).toBe("hidden");
  second.unmount();
  expect(document.body.style.overflow).toBe("");
});

test("a long list shows more items, up to the requested one", () => {
  const all = ["a", "b", "c", "d", "e"];
  const { result } = renderHook(() => useLoadMore(all));
  expect(result.current).toMatchObject({ list: ["a", "b", "c"], showLoadMore: true });
  act(() => result.current.loadMore(all.length - 1));
  expect(result.current).toMatchObject({ list: all, showLoadMore: false });
});

test("a scanned card fills the form: a name that wasn't read stays, a security code is cleared", () => {
  const form = { cvv: "999", cNumber: "", firstAndLastName: "Ana Ruiz", expiry: "01/29" };
  fillCardForm(form, { cardNumber: "4111", expiryMonth: 3 });
  expect(form).toEqual({ ...form, cvv: "", cNumber: "4111", expiry: "01/29" });
  fillCardForm(form, { cardNumber: "4111", expiryMonth: 3, expiryYear: 2031 });
  expect(form.expiry).toBe("03/31");
});
