/** The middle of Orlando stands for the guest's position while nobody knows it. */
export const defaultPlace = { latitude: 28.4182867, longitude: -81.4272471 };
