import { runInAction } from "mobx";
import { expect, it } from "vitest";
import { openMobilePay, tableCode } from "../../testing/table-guest";
import { surveyLink } from "./survey-link";

it("the survey link names the paid visit, and is null for to-go orders", async () => {
  const guest = await openMobilePay({ now: "2026-05-01T22:00:00Z" });
  await guest.enter(tableCode);
  const { store, payment } = guest;
  const { checkNumber } = store.checkModel.order ?? {};
  expect(surveyLink(store)).toMatch(
    new RegExp(
      `/survey\\?ord=mp-${checkNumber}&apv=1.0.0&osv=iOS&mak=Apple&mod=iPhone&Date=2026-05-01&u=1001&mpt=2$`,
    ),
  );
  payment.flow = "OPCIO";
  expect(surveyLink(store)).toBeNull();
  payment.flow = "CLQ";
  runInAction(() => {
    store.checkModel.order = { ...store.checkModel.order, order: {} };
  });
  expect(surveyLink(store)).toBeNull();
});
