/** Opens the menu's starters, and closes the delivery offer. */
export async function openStarters(page) {
  await page.getByRole("tab", { name: "Menu", exact: true }).click();
  // The menu behind the delivery offer may also have a "Close" button.
  await page.getByRole("dialog").getByRole("button", { name: "Close", exact: true }).click();
  await page.getByRole("button", { name: "Starters", exact: true }).click();
}
