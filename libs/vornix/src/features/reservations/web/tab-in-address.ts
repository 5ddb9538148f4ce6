/** The value of the URL parameter "tab" that opens the guest's reservations. */
export const myReservations = "my-reservations";
