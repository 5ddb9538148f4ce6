import { autorun } from "mobx";
import { type RefObject, useEffect } from "react";
import type { ScrollView } from "react-native";
import type { MenuDetailModel } from "../../item/menu-detail-model";
import { missingWithin } from "../../item/missing-choice";
import { type ItemPlace, useDetailModel } from "../place";
import type { Place } from "./use-scroll-into-sight";

/** The milliseconds to wait for layout changes before scrolling, and for the scrolling itself. */
const settlingTime = 300;

/**
 * Returns the position of the first top-level group that contains an error about a missing choice:
 * its offset in the app, or its element on the web site.
 */
function placeOfMissingChoice({ menuItemSku, configPropertyRefs }: MenuDetailModel) {
  const group = menuItemSku.properties?.find(missingWithin);
  return group && (configPropertyRefs.get(group.code) as number | Place | undefined);
}

/** When the guest submits a dish with a missing choice, scrolls to the choice's top-level group. */
export function useScrollToMissingChoice(
  type: ItemPlace,
  scrollRef?: RefObject<Pick<ScrollView, "scrollTo"> | null>,
): void {
  const model = useDetailModel(type);
  useEffect(() => {
    let settling: ReturnType<typeof setTimeout> | undefined;
    const settle = () => {
      settling = undefined;
      model.setShowValidations(false);
    };
    // Not a `reaction`: if the guest presses the button again within the delay, `showValidations` is
    // true as before, so a `reaction` wouldn't run.
    const stop = autorun(
      () => {
        const { showValidations, upperSectionHeight: above } = model;
        const place = placeOfMissingChoice(model);
        if (!showValidations || !above) return;
        if (typeof place !== "number") place?.scrollIntoView?.({ behavior: "smooth" });
        else scrollRef?.current?.scrollTo({ y: above + place, animated: true });
        settling ??= setTimeout(settle, settlingTime);
      },
      { delay: settlingTime },
    );
    return () => {
      stop();
      if (settling === undefined) return;
      clearTimeout(settling);
      settle();
    };
  }, [model, scrollRef]);
}
