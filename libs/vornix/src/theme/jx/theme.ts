import { createTheme } from "../create-theme";
import { buttons } from "./buttons";
import { fontConfig, fonts } from "./fonts";
import { palette } from "./palette";
import { surfaces } from "./surfaces";
import { accountTexts } from "./text/account";
import { orderingTexts } from "./text/ordering";
import { visitTexts } from "./text/visits";

export const theme = createTheme({
  palette,
  fonts,
  fontConfig,
  corners: "square",
  titles: { fontFamily: "TradeGothicLTStd-Bold", textTransform: "uppercase" },
  slots: [
    buttons,
    surfaces,
    // The brand's own face sits high in its line, so every text starts lower. The one that stands
    // in for it sits in the middle: the margin takes the room back.
    { Text: { defaultProps: { color: "#303030", mt: -2, pt: 2 } } },
  ],
  texts: [orderingTexts, visitTexts, accountTexts],
  fontSizes: { "3xl": 28, "4xl": 32 },
});
