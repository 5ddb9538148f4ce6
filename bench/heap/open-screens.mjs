import { openStarters } from "../open-starters.mjs";

const button = (page, name) => page.getByRole("button", { name, exact: true });
const openTab = (page, name) => page.getByRole("tab", { name, exact: true }).click();

async function open(page, control, title) {
  await control.click();
  await page.getByRole("heading", { name: title, exact: true }).first().waitFor();
}

/** Goes back, and waits until a control shows again. */
async function close(page, control) {
  await button(page, /^(go )?back$/).click();
  await control.waitFor();
}

async function openAndClose(page, control, title) {
  await open(page, control, title);
  await close(page, control);
}

/** Signs in, and opens the menu's starters. */
export async function getReady(page) {
  await openTab(page, "More");
  await page.getByText("LOG IN", { exact: true }).click();
  const form = page.frameLocator("iframe[title='Sign in']");
  await form.getByLabel("E-mail").fill("ana@example.com");
  await form.getByLabel("Password").fill("Welcome1!");
  await form.getByRole("button", { name: "Sign in" }).click();
  await button(page, "Recognised").click();
  await page.getByText("Ana Ortega").waitFor();
  await openStarters(page);
}

/** Opens and closes ten screens. */
export async function openTenScreens(page) {
  await openTab(page, "Menu");
  for (const dish of ["Crispy Calamari", "Mozzarella Sticks", "Stuffed Mushrooms"])
    await openAndClose(page, button(page, dish), dish);
  await openAndClose(page, button(page, "cart"), "Your cart is empty.");

  await openTab(page, "Locations");
  const restaurant = page.getByRole("link", { name: "Orlando Millenia" });
  await openAndClose(page, restaurant, "Restaurant Details");

  await openTab(page, "More");
  await openAndClose(page, button(page, "Mobile Pay"), "Mobile Pay");
  await openAndClose(page, button(page, "Settings"), "Settings");
  const account = button(page, "My Account");
  await open(page, account, "My Account");
  await openAndClose(page, button(page, "Order History"), "Order History");
  await openAndClose(page, button(page, /^My Reservations/), "Reservations");
  await close(page, account);
}
