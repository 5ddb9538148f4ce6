import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Indicator } from "vornix/api/types/menu-types";
import { readJson } from "vornix/foundation/guards/read-json";
import { Logger } from "vornix/foundation/logger";

/** A badge of a dish, such as "spicy". */
export interface MenuIndicator {
  iconUrl: string;
  tooltipText: string;
  indicatorCode: string;
}

/**
 * A dish's badges: at most one for the ribbon at its card's top, and up to three for the bottom.
 */
export interface ItemIndicators {
  topIndicators: MenuIndicator | null;
  bottomIndicators: MenuIndicator[] | null;
}

export interface IndicatorSettings {
  /** The texts of the badges for the top, by code. Null if the setting is missing or malformed. */
  topTexts: ReadonlyMap<string, string | undefined> | null;
  iconFolder: string;
  known: AppAttributes["indicatorsMap"] | undefined;
}

interface TopIndicatorList {
  indicatorList: { indicatorCode: string; indicatorText?: string }[];
}

const NEW_ITEM = "NI";
/** Part of the codes for sodium warnings. */
const SODIUM_WARNING = "Sodium Philly";
const MAX_BOTTOM_BADGES = 3;

const isTopIndicatorList = (value: unknown): value is TopIndicatorList =>
  Array.isArray((value as TopIndicatorList | null)?.indicatorList);

export function readIndicatorSettings(attributes?: AppAttributes | null): IndicatorSettings {
  const configs = attributes?.configs;
  const list = readJson(configs?.topIndicators, isTopIndicatorList)?.indicatorList;
  if (attributes && !list) Logger.log("error: the setting topIndicators can't be read");
  return {
    topTexts: list
      ? new Map(list.map((entry) => [entry.indicatorCode, entry.indicatorText]))
      : null,
    iconFolder: configs?.mediaRoot_marketing_indicator_https ?? "",
    known: attributes?.indicatorsMap,
  };
}

export function decodeIndicators(
  indicators: readonly Indicator[] | null | undefined,
  { topTexts, iconFolder }: IndicatorSettings,
): ItemIndicators {
  if (!indicators) return { topIndicators: null, bottomIndicators: null };
  if (!topTexts) return { topIndicators: null, bottomIndicators: [] };
  if (indicators.some(({ code }) => code == null)) {
    Logger.log("error: a menu item has an indicator without a code");
    return { topIndicators: null, bottomIndicators: [] };
  }
  const toBadge = ({ code = "", imageUrl, legendText = "" }: Indicator) => ({
    iconUrl: `${iconFolder}/${imageUrl}`,
    tooltipText: legendText,
    indicatorCode: code,
  });
  const top = indicators.find(({ code = "" }) => topTexts.has(code));
  const topText = topTexts.get(top?.code ?? "");
  return {
    topIndicators: top && topText ? { ...toBadge(top), tooltipText: topText.toUpperCase() } : null,
    bottomIndicators: indicators
      .filter(({ code = "" }) => !topTexts.has(code) && !code.includes(SODIUM_WARNING))
      .slice(0, MAX_BOTTOM_BADGES)
      .map(toBadge),
  };
}

export function decodeSodiumIndicator(
  indicators: readonly Indicator[] | null | undefined,
  { known, iconFolder }: IndicatorSettings,
): MenuIndicator | null {
  const code = indicators?.find((indicator) => indicator.code?.includes(SODIUM_WARNING))?.code;
  const warning = code && known?.[code];
  if (!warning) return null;
  return {
    iconUrl: `${iconFolder}/${warning.imageUrl}`,
    tooltipText: warning.longDescription ?? "",
    indicatorCode: warning.indicatorCode,
  };
}

export const decodeIsNew = (indicators: readonly Indicator[] | null | undefined): boolean =>
  Boolean(indicators?.some(({ code }) => code === NEW_ITEM));
