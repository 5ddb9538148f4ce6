/** By this value of "tab", an address opens the guest's reservations. */
export const myReservations = "my-reservations";
