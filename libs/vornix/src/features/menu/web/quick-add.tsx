import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { SidePanel } from "vornix/widgets/sheets/side-panel";
import { IconButton } from "vornix/widgets/small/icon-button";
import { useScrollToMissingChoice } from "../item-page/choices/use-scroll-to-missing-choice";
import { MenuSummary } from "../item-page/menu-summary";
import { OrderInfo } from "../item-page/order-info";
import { useDetailModel } from "../item-page/place";
import { type DishSheet, useDishSheet } from "../item-page/use-dish-sheet";
import { SiteChoices } from "./choices/site-choices";

/** The site's panels to customize a dish of the menu, and to edit one in the cart. */
export const QuickAdd = () => (
  <SiteChoices>
    <DishPanel type="quick-add" />
    <DishPanel type="edit-cart" />
  </SiteChoices>
);

const DishPanel = observer(function DishPanel({ type }: { type: DishSheet }) {
  const { isOpen, close } = useDishSheet(type);
  const { name = "" } = useDetailModel(type).menuItem;
  return (
    <SidePanel isOpen={isOpen} label={name} onClose={close} width={840}>
      <Dish type={type} />
      <OrderInfo orderType={type} />
      <IconButton
        bg="white"
        iconName="overlay-header-close"
        iconSize={18}
        label={t("accessibility.button.option_sheet_close", "close")}
        onPress={close}
        position="absolute"
        right={3}
        rounded="full"
        shadow={3}
        top={3}
      />
    </SidePanel>
  );
});

function Dish({ type }: { type: DishSheet }) {
  useScrollToMissingChoice(type);
  return (
    <ScrollView contentContainerStyle={content} flex={1}>
      <MenuSummary type={type} />
    </ScrollView>
  );
}

const content = { flexGrow: 1 };
