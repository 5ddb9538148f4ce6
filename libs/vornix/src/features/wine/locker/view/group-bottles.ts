import type { LockerWine } from "vornix/api/types/wine-locker-types";
import { toMoment } from "vornix/foundation/dates";
import { wineOf } from "../count-bottles";

export interface BottleGroup {
  groupKey: string;
  key?: string;
  /** The group's bottles, the newest first. */
  data: LockerWine[];
}

const timeOf = ({ createDate }: LockerWine) => (createDate ? Date.parse(createDate) : 0);

/** Groups the bottles by wine, day and status. A bottle with `isStealth` has its own group. */
export function groupBottles(bottles: readonly LockerWine[] = []): BottleGroup[] {
  const groups = new Map<string, BottleGroup>();
  for (const bottle of [...bottles].sort((a, b) => timeOf(b) - timeOf(a))) {
    const { createDate, isStealth, lockerWineID, genomeWineID, addStatus } = bottle;
    const day = toMoment(createDate).format("YYYY-MM-DD");
    const groupKey = `${day}-${isStealth ? lockerWineID : wineOf(bottle)}-${addStatus}`;
    const group = groups.get(groupKey);
    if (group) group.data.push(bottle);
    else groups.set(groupKey, { groupKey, key: genomeWineID, data: [bottle] });
  }
  return [...groups.values()];
}
