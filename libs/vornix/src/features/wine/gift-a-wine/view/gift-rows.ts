import { Add, type LockerWine } from "vornix/api/types/wine-locker-types";
import { countBottles } from "../../locker/count-bottles";
import type { WineLockerModel } from "../../locker/wine-locker-model";

type Form = Pick<WineLockerModel, "wineLockerDetails" | "selectedWinesForGift">;

const givable = ({ wineLockerDetails }: Form) =>
  (wineLockerDetails?.lockerWines ?? []).filter(({ addStatus }) => addStatus === Add.Confirmed);
const wineOf = ({ genomeWineID }: LockerWine) => genomeWineID;

/**
 * The wines that can be gifted, each with the number of its bottles. A row stands for the bottle
 * that the gift holds already, so that no wine is in it twice.
 */
export function giftRows(form: Form) {
  const bottles = givable(form);
  const rows = countBottles(bottles, wineOf).map((row) => {
    const same = bottles.filter((bottle) => wineOf(bottle) === wineOf(row));
    const held = same.find(({ lockerWineID }) => form.selectedWinesForGift[lockerWineID]);
    return { ...row, ...held };
  });
  // An object puts whole numbers in their order, before all else.
  return Object.values(Object.fromEntries(rows.map((row) => [String(wineOf(row)), row])));
}

/** What is left of a gift that was begun before: bottles may have gone since. */
export function withoutGoneBottles(form: Form) {
  const rows = giftRows(form);
  return Object.fromEntries(
    Object.entries(form.selectedWinesForGift).flatMap(([id, wine]) => {
      const row = rows.find(({ lockerWineID }) => String(lockerWineID) === id);
      return row ? [[id, { ...wine, noOfBottles: Math.min(wine.noOfBottles, row.quantity) }]] : [];
    }),
  );
}
