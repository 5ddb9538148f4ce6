import { expect, test } from "vitest";
import { escapeLink } from "./escape-link";

test.each([
  [
    "maps:0,0?q=Café d'Or (Main St)@40.7,-73.9",
    "maps:0,0?q=Caf%C3%A9%20d'Or%20(Main%20St)@40.7,-73.9",
  ],
  ["geo:0,0?q=1,2(Surf %26 Turf)", "geo:0,0?q=1,2(Surf%20%26%20Turf)"],
  ["https://a.example/100%?x=1#top", "https://a.example/100%25?x=1#top"],
  ["tel:(407) 555-0100", "tel:(407)%20555-0100"],
  ['maps:0,0?q=🍝 "Roma"', "maps:0,0?q=%F0%9F%8D%9D%20%22Roma%22"],
])("escapes %s once", (link, escaped) => {
  expect(escapeLink(link)).toBe(escaped);
  expect(escapeLink(escaped)).toBe(escaped);
});
