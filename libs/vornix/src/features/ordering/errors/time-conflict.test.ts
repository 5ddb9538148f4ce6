import { expect, it } from "vitest";
import { timeInMessage, withoutHiddenTime } from "./time-conflict";

const hidden = '<span class="hide" name="caluclatedPickupTime">05/01/26 06:15 PM</span>';

it("the kitchen's time is read from its message, and the hidden part is removed", () => {
  const message = `<p>Soup &amp; steak take until <b>6:15 PM</b>${hidden}.<br>Is that fine?</p>`;
  const time = new Date(2026, 4, 1, 18, 15);
  expect([timeInMessage(message, true), timeInMessage(message, false)]).toEqual([time, time]);
  expect(withoutHiddenTime(message)).toBe(message.replace(hidden, ""));
  expect(withoutHiddenTime("<p>Later</p>")).toBe("<p>Later</p>");
});
