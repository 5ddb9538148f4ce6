import type { Frame, Page } from "playwright-core";

const dayName = (day: Date) =>
  day.toLocaleDateString("en-US", {
    weekday: "long",
    month: "long",
    day: "numeric",
    year: "numeric",
  });

/**
 * Chooses the day that is `daysAhead` days away, or the next one on which the restaurant is open.
 * Returns the date.
 */
export async function chooseTomorrow(phone: Page | Frame, daysAhead = 1): Promise<string> {
  const page = "page" in phone ? phone.page() : phone;
  const button = (name: string) => phone.getByRole("button", { name, exact: true });
  await button("Pickup date").click();
  const day = new Date();
  day.setDate(day.getDate() + daysAhead - 1);
  for (;;) {
    day.setDate(day.getDate() + 1);
    const choice = button(dayName(day));
    if (!(await choice.count())) await button("Next").click();
    if (!(await choice.isEnabled())) continue;
    // Wait until the day's times have loaded.
    const times = page.waitForResponse(/pickup\/times/);
    await choice.click();
    await times;
    return day.toLocaleDateString("en-US", { month: "2-digit", day: "2-digit", year: "numeric" });
  }
}
