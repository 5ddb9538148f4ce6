import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { InforPopOver } from "./infor-pop-over";
import { PicksTab, TabLine } from "./tab-line";
import { useFirstVisit } from "./use-first-visit";

/** The tabs of the menu's pages. */
export const TopTabs = observer(function TopTabs() {
  const { enableMenuGridSmartRec: hasPicks } = useMenuList().menuListModel;
  const { isFirstVisit, close } = useFirstVisit();
  return (
    <TabLine
      picks={
        hasPicks && (
          <InforPopOver
            close={close}
            isOpen={isFirstVisit}
            triggerContent={(ref) => <PicksTab ref={ref} />}
          />
        )
      }
    />
  );
});
