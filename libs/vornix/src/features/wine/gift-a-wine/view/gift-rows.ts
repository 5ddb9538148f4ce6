import { Add } from "vornix/api/types/wine-locker-types";
import { countBottles, wineOf } from "../../locker/count-bottles";
import type { ChosenWine, WineLockerModel } from "../../locker/wine-locker-model";

type Form = Pick<WineLockerModel, "wineLockerDetails" | "selectedWinesForGift">;

const givable = ({ wineLockerDetails }: Form) =>
  (wineLockerDetails?.lockerWines ?? []).filter(({ addStatus }) => addStatus === Add.Confirmed);

/**
 * Returns a row for each wine that can be gifted, with the number of bottles. If the gift already
 * has a bottle of a wine, the row gets that bottle's id, so that no wine is in the gift twice.
 */
export function giftRows(form: Form) {
  const bottles = givable(form);
  const rows = countBottles(bottles, wineOf).map((row) => {
    const same = bottles.filter((bottle) => wineOf(bottle) === wineOf(row));
    const held = same.find(({ lockerWineID }) => form.selectedWinesForGift[lockerWineID]);
    return { ...row, ...held };
  });
  // Sorts the rows by the wine's id, because objects list integer keys in ascending order.
  return Object.values(Object.fromEntries(rows.map((row) => [String(wineOf(row)), row])));
}

/** Limits the wines chosen for a gift to the rows and quantities of `giftRows`. */
export function withoutGoneBottles(form: Form) {
  const rows = giftRows(form);
  return Object.fromEntries(
    Object.entries(form.selectedWinesForGift).flatMap(([id, wine]) => {
      const row = rows.find(({ lockerWineID }) => String(lockerWineID) === id);
      return row ? [[id, { ...wine, noOfBottles: Math.min(wine.noOfBottles, row.quantity) }]] : [];
    }),
  );
}

/** Returns the number of bottles in a gift. */
export const bottlesIn = (wines: ChosenWine[]) =>
  wines.reduce((sum, { noOfBottles }) => sum + noOfBottles, 0);
