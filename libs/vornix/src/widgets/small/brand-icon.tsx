import { observer } from "mobx-react-lite";
import { BRAND_ASSETS } from "vornix/assets/brand-assets";
import { conceptCode as builtFor } from "vornix/assets/build-brand";
import type { IconName } from "vornix/assets/icon-names";
import { useOptionalStore } from "vornix/core/use-store";
import { defineElement } from "vornix/ui/style/element-kind";
import { useElement } from "vornix/ui/style/kit-context";
import type { KitProps, StyleRecord, VariantName } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";

type Size = KitProps["width"];

export interface BrandIconProps extends KitProps {
  iconName: IconName;
  /** A variant of the theme's `Image`, whose size overrides `width` and `height`. */
  variant?: VariantName;
  /** A number is in points. The default is 200. */
  width?: Size;
  height?: Size;
  /** The default is the icon's own colour. */
  fill?: KitProps["fill"];
  alt?: string;
  testID?: string;
  /** Read by variants that style a selected icon differently. */
  active?: boolean;
}

const kind = defineElement("Image", "view");

/** Adds "px" to numbers. The kit would treat plain numbers as steps of the theme's scale. */
function inPoints(size: Size): Size {
  if (typeof size === "number") return `${size}px`;
  if (typeof size !== "object" || size === null) return size;
  if (Array.isArray(size)) return size.map(inPoints) as Size;
  return Object.fromEntries(
    Object.entries(size).map(([breakpoint, value]) => [breakpoint, inPoints(value)]),
  );
}

function useSlot({ variant, ...props }: BrandIconProps): StyleRecord {
  type Slot = StyleRecord | ((props: object) => StyleRecord);
  const slot = useToken<Slot>("components.Image.variants", variant ?? "") ?? {};
  return typeof slot === "function" ? slot(props) : slot;
}

/** Renders the current brand's icon with this name, or nothing if the brand has none. */
export const BrandIcon = observer(function BrandIcon(props: BrandIconProps) {
  const conceptCode = useOptionalStore()?.styleCode?.toUpperCase() || builtFor;
  const icons = BRAND_ASSETS[conceptCode]?.icons;
  const slot = useSlot(props);
  const { iconName, variant, ...own } = props;
  const { native, style, colors } = useElement(kind, {
    // A `style` prop replaces the variant's styles, except for its size.
    ...(own.style ? {} : slot),
    ...own,
    width: inPoints(slot.width ?? (own.width || 200)),
    height: inPoints(slot.height ?? (own.height || 200)),
  });
  if (!icons || !Object.hasOwn(icons, iconName)) return null;
  const Icon = icons[iconName];
  return <Icon {...native} alt={own.alt} fill={colors?.fill} style={style} />;
});
