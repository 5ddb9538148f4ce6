import { joinTables } from "vornix/foundation/join-tables";
import type { ComponentKey } from "vornix/ui/style/theme-types";
import type { ColorValue } from "../../colors/color-roles";
import type { RoleToken } from "../../colors/color-tokens";
import {
  mergeBrand,
  type OwnComponents,
  type OwnSlots,
  type SharedComponents,
} from "../../merge-brand";
import type { Slots } from "../../shared/slots";
import { eClubButtons, eClubCheckboxes, eClubLayout, eClubTexts } from "./eclub";
import { frameLayout, frameTexts } from "./frame";
import { happyHourButtons, happyHourDividers, happyHourLayout, happyHourTexts } from "./happy-hour";
import { menuDividers, menuLayout, menuTexts } from "./menu";
import {
  privateDiningButtons,
  privateDiningInputs,
  privateDiningLayout,
  privateDiningModals,
  privateDiningPopovers,
  privateDiningTexts,
} from "./private-dining";

/** A brand's changes to the styles that only the web site needs. */
export interface BrandPages {
  colors?: Partial<Record<RoleToken, ColorValue>>;
  layout?: OwnSlots;
  texts?: OwnSlots;
  slots?: OwnComponents;
}

const kind = <Tables extends Slots[]>(...slots: Tables) => ({ variants: joinTables(...slots) });

const sharedPages = () => ({
  Box: kind(frameLayout, eClubLayout, happyHourLayout, menuLayout, privateDiningLayout),
  Button: kind(eClubButtons, happyHourButtons, privateDiningButtons),
  Checkbox: kind(eClubCheckboxes),
  Divider: kind(happyHourDividers, menuDividers),
  Input: kind(privateDiningInputs),
  ModalContent: kind(privateDiningModals),
  PopoverContent: kind(privateDiningPopovers),
  Text: kind(frameTexts, eClubTexts, happyHourTexts, menuTexts, privateDiningTexts),
});
export type PageSlots = ReturnType<typeof sharedPages>;

/** Kinds of element that share the variants of `Box`. */
const containers = ["HStack", "Pressable", "Stack", "VStack"] as const satisfies ComponentKey[];
export type Container = (typeof containers)[number];

/** Returns the styles that only the web site needs. */
export function pageSlots(brand: BrandPages, hasSquareCorners: boolean): SharedComponents {
  const components: SharedComponents = sharedPages();
  const own: OwnComponents = {
    Box: { variants: brand.layout },
    Text: { variants: brand.texts },
  };
  mergeBrand(components, [own, brand.slots ?? {}], hasSquareCorners);
  for (const container of containers) components[container] = components.Box;
  return components;
}
