/** A place in Orlando, used while the guest's position is unknown. */
export const defaultPlace = { latitude: 28.4182867, longitude: -81.4272471 };
