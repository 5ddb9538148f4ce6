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
  titles: { fontFamily: "TradeGothicLTStd-Bold" },
  slots: [
    buttons,
    surfaces,
    // The brand's licensed font needs `pt: 2` in every text. Its substitute doesn't.
    { Text: { defaultProps: { color: "#303030" } } },
  ],
  texts: [orderingTexts, visitTexts, accountTexts],
  fontSizes: { "3xl": 28, "4xl": 32 },
});
