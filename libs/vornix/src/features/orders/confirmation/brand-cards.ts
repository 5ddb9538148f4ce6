import type { AppAttributes } from "vornix/api/types/app-attributes";
import { hasText } from "vornix/foundation/texts";

type Configs = Partial<AppAttributes["configs"]>;

export interface MarketingCard {
  imageFileName?: string;
  title?: string;
  desc?: string;
}

/** A step of the instructions for picking up an order. */
export interface PickupStep {
  /** The text's key. */
  text: string;
  imageURL: string | null;
  heading?: string | null;
}

export interface PickupSteps {
  inRest?: PickupStep[];
  curbsideEnabled?: PickupStep[];
  curbsideDisabled?: PickupStep[];
}

/**
 * Parses settings in a loose form of JSON, such as `[{title: 'Hi', link: 'https://…'}]`. Returns
 * null if the setting is invalid.
 */
function readLooseJson(text: string | undefined): unknown {
  try {
    const strict = text?.replace(/[A-Za-z0-9]+(?=:(?!\/))/g, '"$&"').replaceAll("'", '"');
    return JSON.parse(strict ?? "");
  } catch {
    return null;
  }
}

export function marketingCards(setting: string | undefined): MarketingCard[] {
  const cards = readLooseJson(setting);
  return Array.isArray(cards) ? cards : [];
}

type StepSetting = { text: string; imageURL?: string; heading?: string };

/** Returns the pickup instructions. Leaves out steps whose key has no text. */
export function pickupSteps(configs: Configs): PickupSteps {
  const lists = readLooseJson(configs.pickupMyOrderDetails) as Record<string, unknown> | null;
  if (!lists || typeof lists !== "object") return {};
  const stepsOf = (name: string) =>
    (lists[name] as StepSetting[] | undefined)
      ?.filter(({ text }) => hasText(text))
      .map(({ text, imageURL, heading }) => ({
        text,
        imageURL: configs[imageURL ?? ""] ?? null,
        heading: heading ?? null,
      }));
  const withoutHeading = (steps?: PickupStep[]) =>
    steps?.map(({ text, imageURL }) => ({ text, imageURL }));
  return {
    inRest: withoutHeading(stepsOf("inRest")) ?? [],
    curbsideEnabled: stepsOf("curbsideEnabled"),
    curbsideDisabled: withoutHeading(stepsOf("curbsideDisabled")),
  };
}
