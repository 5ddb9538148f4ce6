import type { IconName } from "vornix/assets/icon-names";
export const vehicleIcon = (type: string) =>
  `mobile-vehicle-type-${type.toLowerCase()}` as IconName;

/** The labels are sent with the order. */
export const vehicleTypeOptions = (["Car", "SUV", "Truck", "Van", "Other"] as const).map(
  (label) => ({
    label,
    iconName: vehicleIcon(label),
  }),
);

/** Returns the label for a type from the services, which may be in lower case. */
export const vehicleTypeLabel = (type?: string) =>
  vehicleTypeOptions.find(({ label }) => label.toLowerCase() === type?.toLowerCase())?.label ??
  type;

/** Marks the option "Other", which has an icon instead of a colour. */
const drawn = "svg";

export const vehicleColorOptions = [
  { label: "White", color: "#FFFFFF" },
  { label: "Silver", color: "#F4F4F4" },
  { label: "Black", color: "#090909" },
  { label: "Grey", color: "#C2C2C2" },
  { label: "Red", color: "#ED2326" },
  { label: "Tan", color: "#EDDFC7" },
  { label: "Blue", color: "#A3BAE0" },
  { label: "Green", color: "#99CE7E" },
  { label: "Gold", color: "#E8D277" },
  { label: "Orange", color: "#F0A980" },
  { label: "Brown", color: "#C9A76E" },
  { label: "Other", color: drawn },
] as const;

export const isDrawn = (color: string | undefined) => color === drawn;
