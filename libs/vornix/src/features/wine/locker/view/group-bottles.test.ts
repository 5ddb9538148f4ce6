import { expect, test } from "vitest";
import { groupBottles } from "./group-bottles";

test("bottles of the same wine and day are grouped, with the newest first", () => {
  const bottle = (lockerWineID: number, createDate: string, more = {}) => ({
    lockerWineID,
    createDate,
    genomeWineID: "7",
    addStatus: "Confirmed",
    ...more,
  });
  const groups = groupBottles([
    bottle(1, "2026-12-01T12:00:00"),
    bottle(2, "2026-12-03T12:00:00"),
    bottle(3, "2026-12-03T18:00:00"),
    bottle(4, "2026-12-03T11:00:00", { isStealth: true }),
    bottle(5, "2026-12-03T10:00:00", { addStatus: "Pending" }),
  ]);
  const ids = groups.map(({ data }) => data.map(({ lockerWineID }) => lockerWineID));
  expect(ids).toEqual([[3, 2], [4], [5], [1]]);
});
