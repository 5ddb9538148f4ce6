/** The default position, in Orlando. */
export const defaultPlace = { latitude: 28.4182867, longitude: -81.4272471 };
