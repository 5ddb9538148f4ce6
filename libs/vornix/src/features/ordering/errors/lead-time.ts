import type { DialogDescription } from "../dialog";
import type { MenuList } from "../menu-list";
import { offerTomorrow } from "../times/another-day";
import { setOrderTime } from "../times/set-time";

/** What the dialog's second choice means: the order comes later, with the dish. */
const laterOrder = "2";

export function closeDishSheets({ cartModel, menuListModel }: MenuList) {
  cartModel.toggleEditMenuCustomizationModal(false);
  menuListModel.toggleShowQuickAddMenuCustomizationModal(false);
}

interface LateDish {
  title: string;
  html: string;
  tryAgain?: () => Promise<unknown>;
  /** The calendar leaves today out, as long as the guest may choose. */
  blocksToday?: boolean;
}

/**
 * A dish takes longer than is left today: the guest leaves it out, or chooses a later time for the
 * whole order. Until then the order stays as it is.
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
        timeModel.isAsapOptionSelected = false;
        await setOrderTime(store);
        await tryAgain?.();
        await store.fetchTimes();
      },
    },
  };
}
