import { observer } from "mobx-react-lite";
import { use } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Center } from "vornix/ui/elements/center";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { OptionProps } from "../choice-props";
import { SiteComponents } from "../site-components";
import { Chip, isOn } from "./chip";

function lookOf(option: OptionProps) {
  if (option.isUnavailable) return { bg: "#E5E5E5", borderColor: "transparent" } as const;
  if (!isOn(option)) {
    return { bg: "white", borderColor: "menuCustomisationNotSelectedBorderMobileColor" } as const;
  }
  return {
    bg: "menuCustomisationIsSelectedMobileColor",
    borderColor: "menuCustomisationIsSelectedBorderMobileColor",
  } as const;
}

/** An option as a chip. */
export const SliderItem = observer(function SliderItem(option: OptionProps) {
  const site = use(SiteComponents);
  const { showListItemWithAccordion } = useMenuList().menuDetailModel;
  if (site && !showListItemWithAccordion) return <site.SliderItem {...option} />;
  return (
    <Chip {...lookOf(option)} isUnreported option={option}>
      <Center bottom="-4px" left={0} pointerEvents="none" position="absolute" right={0}>
        <BrandIcon alt="" height={18} iconName="circle-check-green-mobile" width={18} />
      </Center>
    </Chip>
  );
});
