import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { artefacts, newMember, openAsReturningGuest, press, signIn } from "./open-app";

/** Requests a password reset, and returns the mailed link. */
async function resetLink(page: Page, login: string): Promise<string> {
  await page.request.post("/PQ/web-api/profile/passwordresetrequest", { data: { login } });
  const { mails } = (await (await page.request.get("/sandbox")).json()) as {
    mails: { to: string; link?: string }[];
  };
  return mails.findLast(({ to, link }) => to === login && link)?.link ?? "";
}

async function choosePassword(page: Page, password: string) {
  await page.getByRole("heading", { name: "Reset Password" }).waitFor();
  await page.getByLabel("New Password", { exact: true }).fill(password);
  await page.getByLabel("Confirm New Password").fill(password);
  await page.getByRole("button", { name: "SAVE" }).dblclick();
}

test("a mailed link resets the password once, and the new password works", async () => {
  const password = "Another1!";
  const asker = await openAsReturningGuest();
  const email = await newMember();
  const link = await resetLink(asker, email);

  const page = await openAsReturningGuest("PQ", link);
  await choosePassword(page, password);
  await page.getByRole("tab", { name: "Home", selected: true }).waitFor();
  await signIn(page, email, password);
  await page.getByText("Ana Ortega").waitFor();

  const late = await openAsReturningGuest("PQ", link);
  await choosePassword(late, "YetAnother1!");
  const expired = late.getByText("This link has expired. Please ask for a new one.");
  await expired.first().waitFor();
  await late.screenshot({ path: `${artefacts}/sign-in-used-link.png` });
  await press(late, "OK");
  await expect.poll(() => expired.count()).toBe(1);
  expect(await late.getByLabel("New Password", { exact: true }).inputValue()).toBe("YetAnother1!");
});
