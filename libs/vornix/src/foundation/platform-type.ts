/** Whether the code runs in the phone app or on the group's web pages. */
export const PlatformType = { APP: "APP", WEB: "WEB" } as const;
export type PlatformType = (typeof PlatformType)[keyof typeof PlatformType];
