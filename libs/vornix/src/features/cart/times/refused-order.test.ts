import { expect, it, vi } from "vitest";
import { Messages } from "vornix/core/messages/messages";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { PlatformType } from "vornix/foundation/platform-type";
import { showRefusalReason } from "./refused-order";
import { TimeModel } from "./time-model";

function refuse(errorResponse: object, isWeb = false) {
  const redirectToURL = vi.fn();
  const { platform, texts } = createMemoryPlatform({
    redirectToURL,
    PLATFORM_TYPE: isWeb ? PlatformType.WEB : PlatformType.APP,
  });
  const messages = new Messages(null);
  const isHandled = new TimeModel(platform).submitErrorHandler(messages, { errorResponse });
  return { isHandled, messages, platform, stored: texts.session, redirectToURL };
}

const soldOut = {
  fault: { faultCode: "other" },
  unavailableItems: [
    { id: "11", displayName: "A" },
    { id: "12", displayName: "B" },
  ],
};

it("returns false for errors without a known reason", () => {
  for (const body of [{}, { fault: { faultCode: "other" } }, { ...soldOut, fault: undefined }]) {
    const { isHandled, stored, messages } = refuse(body);
    expect([isHandled, stored.size, messages.showErrorDialog]).toEqual([false, 0, false]);
  }
});

it("redirects to the cart, which shows once why the soonest time isn't available", async () => {
  const fault = [
    { faultCode: "other" },
    { faultCode: "asap_not_available_pickup", faultDescription: "Too late" },
  ];
  const { isHandled, messages, platform, stored, redirectToURL } = refuse({ fault });
  expect(isHandled).toBe(true);
  await vi.waitFor(() => expect(redirectToURL).toHaveBeenCalledWith("/cart"));
  expect(Object.fromEntries(stored)).toEqual({
    asapNotAvailableText: "Too late",
    asapErrorFlag: "asap_not_available_pickup",
    errorModal: "#asapEnabled-Errormodal",
  });

  await showRefusalReason(platform, messages);
  expect(messages.subTitles).toEqual(["Too late"]);
  messages.showErrorDialog = false;
  await showRefusalReason(platform, messages);
  expect(messages.showErrorDialog).toBe(false);
});

it("shows the message that says until when a coupon is valid", () => {
  const faultDescription = "This coupon valid till May 1";
  const fault = { faultCode: "atg.droplet.DropletException", faultDescription };
  const { messages } = refuse({ fault });
  expect([messages.title, messages.subTitles]).toEqual(["Error", [faultDescription]]);
});

it.each([false, true])(
  "stores the unavailable dishes, and shows a dialog only on the web (%s)",
  async (isWeb) => {
    const { isHandled, stored, messages } = refuse(soldOut, isWeb);
    expect(isHandled).toBe(true);
    await new Promise((settled) => setTimeout(settled));
    expect(stored.get("dterrorid_array")).toBe("11,12");
    expect(stored.get("unavailableItems")).toBe("A,B");
    expect(messages.showErrorDialog).toBe(isWeb);
  },
);
