import { firstErrorOf } from "vornix/api/errors/first-error";
import { type DialogDescription, genericDialog } from "../dialog";
import type { MenuList } from "../menu-list";
import { describeLaterPickup } from "../times/another-day";
import { describeRefusedLines, type RefusedLine } from "./unavailable-lines";

/** For these, the server's words say all, even when it names lines of the cart. */
const plainCodes = new Set(
  [405, 408, 416, 471, 473, 476, 477, 478, 479].map((number) => `CRT${number}`),
);

/** What the guest is told when a pickup time is refused. */
export async function describeTimeError(
  store: MenuList,
  failure: unknown,
): Promise<DialogDescription> {
  const { code = "", message, unavailableItems } = firstErrorOf(failure);
  if (code === "CRT499") return describeLaterPickup(store);
  if (plainCodes.has(code) || !unavailableItems?.length) return genericDialog(message);
  return describeRefusedLines(store, unavailableItems as RefusedLine[]);
}
