import type { OrderInstructionModel } from "../forms/order-instruction-model";

/** The free items to pack with the order. Their quantities depend on the number of guests. */
export function utensils(chosen: OrderInstructionModel) {
  const guests = chosen.cateringOrderPartysize || chosen.guestCount;
  const forAll = (isWanted: boolean | null) => (isWanted ? guests || 1 : 0);
  const plateQty = forAll(chosen.plates);
  const bowlsQty = forAll(chosen.bowls);
  const cupQty = forAll(chosen.cups);
  return {
    noOfGuests: guests,
    heatingKitIncluded: chosen.heatingkit,
    silverwareQty: forAll(chosen.includeSilverware),
    plateQty,
    bowlsQty,
    butterIncluded: Boolean(chosen.isBreadIncluded),
    cupQty,
    iceIncluded: chosen.ice,
    silverwareIncluded: chosen.isSilverWareShown,
    breadIncluded: String(Boolean(chosen.isBreadIncluded)),
    condimentsList: chosen.selectedCondiments || null,
    platesIncluded: plateQty > 0,
    bowlsIncluded: bowlsQty > 0,
    cupsIncluded: cupQty > 0,
  };
}
