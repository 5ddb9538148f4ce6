import { expect, it, test } from "vitest";
import { WineLockerModel } from "./wine-locker-model";

test.each([
  ["keyHolderFirstName", "", "This field is mandatory"],
  ["keyHolderFirstName", "K", "Min. 2 characters required"],
  ["keyHolderLastName", "K".repeat(33), "Max. characters allowed are 32"],
  ["keyHolderLastName", "Li", undefined],
  ["keyHolderEmail", "", "Please enter a valid email"],
  ["keyHolderEmail", "kim", "Please enter a valid email"],
  ["gifteeEmail", null, "Please enter the giftee's email"],
  ["gifteeEmail", "kim", "Please enter a valid email for the giftee"],
] as const)("the error of %s for %j is %s", (field, value, message) => {
  const model = new WineLockerModel();
  model[field] = value;
  expect(model.errors[field]).toBe(message);
});

it("the search finds public lockers whose name contains the text", () => {
  const model = new WineLockerModel();
  model.loading = true;
  model.filterWineLockers();
  expect([model.searchedWineLockers, model.loading]).toEqual([[], false]);
  const locker = (lockerID: number, visibility: string, name?: string) => ({
    lockerID,
    visibility,
    name,
  });
  model.wineLockersByLocation = {
    lockers: [
      locker(1, "Public", "The Cabinet"),
      locker(2, "Private", "Cabernet"),
      locker(3, "Public", "Reds"),
      locker(4, "Public"),
    ],
  };
  const found = (text?: string) => {
    model.addRecipientSearchText = text;
    model.filterWineLockers();
    return model.searchedWineLockers.map(({ lockerID }) => lockerID);
  };
  expect([found("cab"), found()]).toEqual([[1], [1, 3]]);
});
