import { expect, test } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { decodeIndicators, decodeSodiumIndicator, readIndicatorSettings } from "./indicators";

const SALTY = "Sodium Philly 1";

const settings = (topIndicators?: string) =>
  readIndicatorSettings({
    configs: { topIndicators, mediaRoot_marketing_indicator_https: "https://icons" },
    indicatorsMap: {
      [SALTY]: { indicatorCode: SALTY, imageUrl: "s.svg", longDescription: "Salty" },
    },
  } as unknown as AppAttributes);

const top = JSON.stringify({
  indicatorList: [{ indicatorCode: "NI", indicatorText: "New" }, { indicatorCode: "GF" }],
});

const icons = (...codes: (string | undefined)[]) =>
  codes.map((code) => ({ code, imageUrl: `${code}.svg`, legendText: `About ${code}` }));

test.each([
  [
    "one at the top and three at the bottom",
    top,
    icons("A", "NI", "B", SALTY, "C", "D"),
    "NEW",
    ["A", "B", "C"],
  ],
  ["none at the top if the setting has no text for it", top, icons("GF", "A"), undefined, ["A"]],
  ["none if the dish has none", top, [], undefined, []],
  ["none if one has no code", top, icons("NI", undefined), undefined, []],
  ["none without the setting", undefined, icons("NI", "A"), undefined, []],
  ["none if the setting is malformed", "{", icons("NI", "A"), undefined, []],
  ["no lists if the service sends none", top, undefined, undefined, undefined],
])("badges of a dish: %s", (_, setting, indicators, above, below) => {
  const { topIndicators, bottomIndicators } = decodeIndicators(indicators, settings(setting));
  expect(topIndicators?.tooltipText).toBe(above);
  expect(bottomIndicators?.map(({ indicatorCode }) => indicatorCode)).toEqual(below);
});

test("the sodium warning has its text and icon from the list of known indicators", () => {
  expect(decodeSodiumIndicator(icons("A", SALTY), settings())).toEqual({
    iconUrl: "https://icons/s.svg",
    tooltipText: "Salty",
    indicatorCode: SALTY,
  });
  expect(decodeSodiumIndicator(icons("Sodium Philly 2"), settings())).toBeNull();
  expect(decodeSodiumIndicator(icons(SALTY), readIndicatorSettings(null))).toBeNull();
});
