import type { OptionDetail, PropertyDetail, SkuDetail } from "vornix/api/types/menu-details-types";
import { listOf, readTable } from "../table";
import { groups, kinds, notes, pictures } from "./options";

interface Group {
  id: string;
  heading: string;
  choice: string;
  options: { name: string; price: number; leadsTo: string[] }[];
}

const groupsById = new Map(
  readTable(groups).map(([id, heading, choice, options]): [string, Group] => [
    id,
    {
      id,
      heading,
      choice,
      options: options.split(";").map((text) => {
        const [label, below = ""] = text.split(">").map((part) => part.trim());
        const [, name, price] = /^(.*?)(?: \+([\d.]+))?$/.exec(label) ?? [];
        const leadsTo = below ? below.split("&").map((id) => id.trim()) : [];
        return { name, price: Number(price ?? 0), leadsTo };
      }),
    },
  ]),
);

const kindsByName = new Map(
  readTable(kinds).map(([name, sizes, own]) => [
    name,
    {
      groups: listOf(own),
      sizes: sizes.split(";").map((text) => {
        const [, label, mark, factor] = /^(.+?)(\*)?(?: ([\d.]+))?$/.exec(text.trim()) ?? [];
        return { label, isDefault: Boolean(mark), factor: Number(factor ?? 1) };
      }),
    },
  ]),
);

const code = (name: string) => name.toLowerCase().replace(/[^a-z0-9]+/g, "-");

export const price = (value: number) => {
  const rounded = Math.round(value * 100) / 100;
  return { value: rounded, formattedPrice: `$${rounded.toFixed(2)}` };
};

function propertyOf(groupId: string, path: string, origin: string): PropertyDetail {
  const group = groupsById.get(groupId);
  if (!group) throw new Error(`No group of options is called ${groupId}`);
  const place = path ? `${path}.${groupId}` : groupId;
  const isRequired = group.choice !== "many" && group.choice !== "one";
  const options = group.options.map((option): OptionDetail => {
    const id = `${place}:${code(option.name)}`;
    return {
      configOptionId: id,
      newSelectedId: id,
      optionType: /^No /.test(option.name) ? "No" : "",
      displayName: option.name,
      description: option.name,
      longDescription: notes[option.name],
      media: pictureOf(option.name, origin),
      price: price(option.price),
      configs: { isFoodItem: true, isAlcohol: groupId.endsWith("-pour"), isBeverageItem: false },
      configurationProperty: option.leadsTo.map((below) =>
        propertyOf(below, `${place}.${code(option.name)}`, origin),
      ),
    };
  });
  const rendering: Record<string, string> = {
    many: "CHECK_BOX",
    temperature: "TEMPERATURE_SLIDER",
  };
  return {
    propertyId: place,
    heading: group.heading,
    displayName: group.heading.toLowerCase().replace(/\?$/, ""),
    adminDisplayName: group.heading,
    renderingOption: rendering[group.choice] ?? "RADIO",
    configs: { isMandatory: isRequired, isCollapsible: !isRequired },
    defaultSelectedConfigOption:
      group.choice === "one, required" ? options[0].configOptionId : undefined,
    configurationOption: options,
  };
}

function pictureOf(option: string, origin: string) {
  const picture = pictures[option];
  if (!picture) return undefined;
  return { thumbnailImage: { url: `${origin}/pictures/food/${picture}.webp` } };
}

/** Returns the sizes of a dish, each with all its options. */
export function skusOf(
  dish: { id: string; kind: string; price: number },
  origin = "",
): SkuDetail[] {
  const kind = kindsByName.get(dish.kind);
  if (!kind) throw new Error(`Nothing is sold as ${dish.kind}`);
  return kind.sizes.map(({ label, factor }) => ({
    id: `${dish.id}/${code(label)}`,
    displayName: label,
    description: label,
    price: price(dish.price * factor),
    configurationProperty: kind.groups.map((group) => propertyOf(group, "", origin)),
  }));
}

export const defaultSizeOf = (dish: { id: string; kind: string }) => {
  const size = kindsByName.get(dish.kind)?.sizes.find(({ isDefault }) => isDefault);
  return size && `${dish.id}/${code(size.label)}`;
};

/** True if a dish has one size and no options. */
export const isSimple = ({ kind }: { kind: string }) => {
  const found = kindsByName.get(kind);
  return found !== undefined && found.groups.length === 0 && found.sizes.length === 1;
};

/** Returns all options of a size by their ids, including nested ones. */
export function optionsOf(
  sku: SkuDetail,
): Map<string, { option: OptionDetail; group: PropertyDetail }> {
  const found = new Map<string, { option: OptionDetail; group: PropertyDetail }>();
  const visit = (properties: PropertyDetail[] | undefined) => {
    for (const group of properties ?? []) {
      for (const option of group.configurationOption ?? []) {
        found.set(option.newSelectedId, { option, group });
        visit(option.configurationProperty);
      }
    }
  };
  visit(sku.configurationProperty);
  return found;
}
