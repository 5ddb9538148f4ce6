import { autorun } from "mobx";
import { type RefObject, useEffect } from "react";
import type { ScrollView } from "react-native";
import type { MenuDetailModel } from "../../item/menu-detail-model";
import { missingWithin } from "../../item/missing-choice";
import { type ItemPlace, useDetailModel } from "../place";
import type { Place } from "./use-scroll-into-sight";

/** For what the refusal changes on the page, and for the movement itself. */
const settlingTime = 300;

/**
 * The group of the dish in which a choice is missing, or in one of whose options: how far it is from
 * the first one or, on the web site, its element.
 */
function placeOfMissingChoice({ menuItemSku, configPropertyRefs }: MenuDetailModel) {
  const group = menuItemSku.properties?.find(missingWithin);
  return group && (configPropertyRefs.get(group.code) as number | Place | undefined);
}

/** Brings the first missing choice into sight when the guest wants to go on without it. */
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
    // Not a reaction: it would take a second press, soon after the first, for the same one.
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
