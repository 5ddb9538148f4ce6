import { beforeEach, describe, expect, it } from "vitest";
import type { LockerWine } from "vornix/api/types/wine-locker-types";
import { WineLockerModel } from "../../locker/wine-locker-model";
import { giftRows, withoutGoneBottles } from "./gift-rows";
import { chooseEmail, chooseLocker, hasRecipient } from "./recipient";

let model: WineLockerModel;
const bottle = (lockerWineID: number, genomeWineID: string, addStatus = "Confirmed") => ({
  lockerWineID,
  genomeWineID,
  addStatus,
});
const hold = (...lockerWines: LockerWine[]) => {
  model.wineLockerDetails = { lockerID: 1, confirmedCount: 0, pendingCount: 0, lockerWines };
};
const choose = (wine: LockerWine, noOfBottles: number) => {
  const { selectedWinesForGift: chosen } = model;
  model.selectedWinesForGift = { ...chosen, [wine.lockerWineID]: { ...wine, noOfBottles } };
};
beforeEach(() => {
  model = new WineLockerModel();
});

describe("the wines to choose from", () => {
  it("have one row for each wine, with the bottle that was chosen before", () => {
    hold(bottle(1, "20"), bottle(2, "7"), bottle(3, "20"), bottle(4, "20", "Pending"));
    choose(bottle(3, "20"), 1);
    const rows = giftRows(model).map((row) => [row.genomeWineID, row.lockerWineID, row.quantity]);
    expect(rows).toEqual([
      ["7", 2, 1],
      ["20", 3, 2],
    ]);
  });

  it("keep bottles apart whose wine has no id", () => {
    const addStatus = "Confirmed";
    hold({ lockerWineID: 1, addStatus }, { lockerWineID: 2, addStatus });
    expect(giftRows(model)).toMatchObject([{ lockerWineID: 1, quantity: 1 }, { lockerWineID: 2 }]);
  });

  it("remove bottles from the gift that have left the locker since", () => {
    hold(bottle(1, "20"));
    choose(bottle(1, "20"), 3);
    choose(bottle(2, "7"), 1);
    expect(withoutGoneBottles(model)).toEqual({ 1: { ...bottle(1, "20"), noOfBottles: 1 } });
  });
});

describe("the recipient", () => {
  const locker = { lockerID: 9, lockerOwners: [] };
  const owned = {
    ...locker,
    lockerOwners: [{ userID: "5", lockerOwnerType: "Primary", firstName: "Mia", lastName: "Li" }],
  };

  it("is the one that was chosen last, by e-mail or by locker", () => {
    expect(hasRecipient(model)).toBe(false);
    model.gifteeEmail = "kim@example.com";
    expect(hasRecipient(model)).toBe(true);
    model.addRecipientActiveSection = "LOCKER_MEMBER";
    expect(hasRecipient(model)).toBe(false);
    chooseLocker(model, owned);
    expect(hasRecipient(model)).toBe(true);
    expect([model.gifteeEmail, model.recipientFirstName]).toEqual([undefined, "Mia"]);

    chooseEmail(model);
    expect(hasRecipient(model)).toBe(false);
    expect([model.recipientLockerID, model.recipientFirstName]).toEqual([undefined, undefined]);
  });

  it("keeps the name that was typed for an e-mail", () => {
    model.recipientFirstName = "Kim";
    chooseEmail(model);
    expect(model.recipientFirstName).toBe("Kim");
  });
});
