import type { DialogDescription } from "../dialog";
import type { MenuList } from "../menu-list";
import { offerTomorrow } from "../times/another-day";
import { setOrderTime } from "../times/set-time";

/** The dialog's second option: the whole order moves to a later time. */
const laterOrder = "2";

export function closeDishSheets({ cartModel, menuListModel }: MenuList) {
  cartModel.toggleEditMenuCustomizationModal(false);
  menuListModel.toggleShowQuickAddMenuCustomizationModal(false);
}

interface LateDish {
  title: string;
  html: string;
  tryAgain?: () => Promise<unknown>;
  /** Disables today in the calendar. */
  blocksToday?: boolean;
}

/**
 * Returns the dialog for a dish that needs more time. The guest leaves it out, or chooses a later
 * time for the whole order.
 */
export async function askForLaterOrder(
  store: MenuList,
  { title, html, tryAgain, blocksToday = false }: LateDish,
): Promise<DialogDescription> {
  const { timeModel } = store;
  timeModel.setCanCheckoutWithTodaysDate(!blocksToday);
  const goBack = await offerTomorrow(store);
  const leaveOut = () => {
    timeModel.setCanCheckoutWithTodaysDate(true);
    goBack();
  };
  return {
    title,
    showLeadTimeRadioSelection: true,
    options: {
      undismissible: true,
      isRichText: true,
      normalHtml: html,
      cancelBtnText: "Cancel",
      cancelBtnOnClick: leaveOut,
      okBtnText: "Continue",
      okBtnOnClick: async (choice) => {
        if (choice !== laterOrder) {
          leaveOut();
          return;
        }
        closeDishSheets(store);
        timeModel.choice.isSoonest = false;
        await setOrderTime(store);
        await tryAgain?.();
        await store.fetchTimes();
      },
    },
  };
}
