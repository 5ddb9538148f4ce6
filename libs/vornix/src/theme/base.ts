/** Shadows that all brands share, in addition to those of the UI kit. */
export const base = {
  shadows: {
    10: boxShadow("#000", 4, 0.05, 20, 1),
    11: boxShadow("#000", 6, 0.15, 16, 1),
    12: boxShadow("#000", -4, 0.07, 8, 2),
    13: boxShadow("#000", 4, 0.3, 10, 1),
    14: boxShadow("#000", -2, 0.08, 8, 1),
    15: boxShadow("#000", -5, 0.06, 8, 1),
    16: {
      textShadowColor: "#863724",
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: 20,
    },
    17: boxShadow("#000000", 3, 0.12, 6.05, 4),
  },
};

function boxShadow(
  shadowColor: string,
  height: number,
  shadowOpacity: number,
  shadowRadius: number,
  elevation: number,
) {
  return {
    shadowColor,
    shadowOffset: { width: 0, height },
    shadowOpacity,
    shadowRadius,
    elevation,
  };
}
