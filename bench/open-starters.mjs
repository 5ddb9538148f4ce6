/** Opens the menu's starters, and closes the delivery offer. */
export async function openStarters(page) {
  await page.getByRole("tab", { name: "Menu", exact: true }).click();
  // Late in the evening a notice behind the offer has a "Close" as well.
  await page.getByRole("dialog").getByRole("button", { name: "Close", exact: true }).click();
  await page.getByRole("button", { name: "Starters", exact: true }).click();
}
