import { firstErrorOf } from "vornix/api/errors/first-error";
import { type DialogDescription, genericDialog } from "../dialog";
import type { MenuList } from "../menu-list";
import { describeLaterPickup } from "../times/another-day";
import { isFinalRefusal, isTooSoon } from "./final-refusal";
import { describeRefusedLines, type RefusedLine } from "./unavailable-lines";

/** Returns the dialog for a time that couldn't be set. */
export async function describeTimeError(
  store: MenuList,
  failure: unknown,
): Promise<DialogDescription> {
  if (isTooSoon(failure)) return describeLaterPickup(store);
  const { message, unavailableItems } = firstErrorOf(failure);
  if (isFinalRefusal(failure)) return genericDialog(message);
  return describeRefusedLines(store, unavailableItems as RefusedLine[]);
}
