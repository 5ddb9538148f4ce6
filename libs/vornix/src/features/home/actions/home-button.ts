/** The shape of the home screen's large buttons. */
export const homeButton = {
  borderRadiusValue: 8,
  height: "54px",
  mb: 0,
  mt: 0,
  py: 0,
  radiusValue: 8,
  width: "90%",
} as const;

export const homeCaption = { fontSize: 18, fontWeight: 400, letterSpacing: 0.2 } as const;

export const filledLabel = { color: "homeScreenOrderNowButtonTextColor" } as const;
