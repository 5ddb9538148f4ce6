import { expect, it } from "vitest";
import { openPhone, placeOrder } from "vornix/features/orders/testing/placed-order";
import { PlatformType } from "vornix/foundation/platform-type";
import { PayNow } from "./pay-now";

async function openLink() {
  const opened: (string | null | undefined)[] = [];
  const app = await openPhone({
    factories: { payNow: (root) => new PayNow(root) },
    platform: {
      PLATFORM_TYPE: PlatformType.WEB,
      redirectToURL: (url) => void opened.push(url),
    },
  });
  await app.root.initComponent("PayNow");
  const { payNow } = app.root;
  if (!payNow) throw new Error("No store");
  const reports = () =>
    app.phone.events.filter(({ name }) => name.startsWith("PayNow")).map(({ data }) => data);
  return { ...app, payNow, opened, reports };
}

it("the link in a message redirects to the payment of its order", async () => {
  const app = await openLink();
  const { token } = await placeOrder(app, "pickup");
  await app.payNow.loadCheck(token);
  expect(app.opened).toEqual([expect.stringMatching(/^\/pay\?paymentCode=./)]);
  const code = app.opened[0]?.split("=")[1];
  expect(app.reports()).toEqual([{ paymentToken: code }]);
});

it.each([
  [undefined, "TOKEN ERROR"],
  ["unknown", "API ERROR, Token: unknown"],
])(
  "a link with the token %s shows an error, then opens the home page",
  async (token, paymentToken) => {
    const { payNow, reports, root, opened, sandbox } = await openLink();
    await payNow.loadCheck(token);
    expect(reports()).toEqual([{ paymentToken }]);
    expect(sandbox.calls.to("CURBSIDE_CHECK_SUMMARY_API").length > 0).toBe(Boolean(token));
    expect(root.appMessages.title).toBe("Something went wrong");
    root.appMessages.dialogOptions?.okBtnOnClick?.();
    expect(opened).toEqual(["/home"]);
  },
);
