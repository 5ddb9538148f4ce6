import { t } from "vornix/foundation/texts";
import { Select, type SelectProps } from "vornix/ui/form/select";
import { useToken } from "vornix/ui/style/use-token";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

export interface StateSelectProps extends Omit<SelectProps, "options"> {
  stateNames: readonly string[];
  /** The key of the text for "All States". */
  allStatesKey: string;
  /** The theme's token for the corner radius. */
  radiusSlot: string;
}

/** Turns "new york" into "New York". */
export const startCase = (name: string) =>
  name.replace(/(^|\s)\S/g, (first) => first.toUpperCase());

/** The select field that filters a list of restaurants by state. */
export function StateSelect({ stateNames, allStatesKey, radiusSlot, ...select }: StateSelectProps) {
  const options = [
    { label: t(allStatesKey, "All States"), value: "all" },
    ...stateNames.map((state) => ({ label: startCase(state), value: state })),
  ];
  return (
    <Select
      bg="locationDropdownBg"
      borderRadius={useToken<number>("components.Box.variants", radiusSlot, 6)}
      icon={<BrandIcon alt="" height={20} iconName="down-arrow" width={20} />}
      minHeight="44px"
      px={3}
      variant="unstyled"
      width="100%"
      _text={{ color: "selectedStateColor" }}
      {...select}
      options={options}
    />
  );
}
