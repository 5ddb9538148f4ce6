import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import type { OptionProps } from "../../choice-props";
import { ListItemWithCollapse } from "../list/list-item-with-collapse";
import { ListItemMobileBottomDrawer } from "../list/list-items-with-sheet";
import { ChoiceSheet } from "../nested/choice-sheet";
import { ChoicesPopover } from "../nested/choices-popover";
import { ListItemAccordion, ThreeDotButton } from "../nested/expand-controls";
import { useNestedChoices } from "../nested/use-nested-choices";
import { CarouselCard } from "./carousel-card";

/** An option with groups, in a horizontal row. `showListItemWithAccordion` makes it a list item. */
export const CarouselItemWithSliders = observer(function CarouselItemWithSliders(
  option: OptionProps,
) {
  const isNarrow = useIsNarrow();
  if (!useMenuList().menuDetailModel.showListItemWithAccordion) {
    return <CarouselItemWithSlidersPopup {...option} />;
  }
  if (isNarrow) return <ListItemMobileBottomDrawer {...option} />;
  return (
    <Box maxWidth="400px">
      <ListItemWithCollapse Control={ListItemAccordion} option={option} />
    </Box>
  );
});

function CarouselItemWithSlidersPopup(option: OptionProps) {
  const choices = useNestedChoices(option);
  const isPhoneApp = useIsPhoneApp();
  if (!isPhoneApp) {
    const more = option.isSelected && <ChoicesPopover choices={choices} option={option} />;
    return <CarouselCard option={option} renderRight={more} />;
  }
  return (
    <>
      <CarouselCard
        option={option}
        renderRight={
          option.isSelected && (
            <ThreeDotButton
              name={option.name}
              isExpanded={choices.isExpanded}
              onPress={choices.open}
            />
          )
        }
      />
      <ChoiceSheet choices={choices} hasConfirm option={option} />
    </>
  );
}
