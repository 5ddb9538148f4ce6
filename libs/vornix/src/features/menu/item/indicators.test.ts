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
    "one above and three below",
    top,
    icons("A", "NI", "B", SALTY, "C", "D"),
    "NEW",
    ["A", "B", "C"],
  ],
  ["none above without a text", top, icons("GF", "A"), undefined, ["A"]],
  ["none for an item without any", top, [], undefined, []],
  ["none when one has no code", top, icons("NI", undefined), undefined, []],
  ["none without the setting", undefined, icons("NI", "A"), undefined, []],
  ["none when the setting can't be read", "{", icons("NI", "A"), undefined, []],
  ["nothing at all without a list", top, undefined, undefined, undefined],
])("An item shows of its badges %s", (_, setting, indicators, above, below) => {
  const { topIndicators, bottomIndicators } = decodeIndicators(indicators, settings(setting));
  expect(topIndicators?.tooltipText).toBe(above);
  expect(bottomIndicators?.map(({ indicatorCode }) => indicatorCode)).toEqual(below);
});

test("The warning of salt has the words of the servers' list", () => {
  expect(decodeSodiumIndicator(icons("A", SALTY), settings())).toEqual({
    iconUrl: "https://icons/s.svg",
    tooltipText: "Salty",
    indicatorCode: SALTY,
  });
  expect(decodeSodiumIndicator(icons("Sodium Philly 2"), settings())).toBeNull();
  expect(decodeSodiumIndicator(icons(SALTY), readIndicatorSettings(null))).toBeNull();
});
