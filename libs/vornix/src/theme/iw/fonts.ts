import { family } from "../font-weights";

export const fontConfig = {
  Lato: family(
    ["Lato-Light", [100, 200]],
    ["Lato-Regular", [300, 400]],
    ["Lato-Bold", [500, 600, 700, 800, 900]],
    ["Lato-ExtraBold", [1000]],
  ),
  GillSans: family(
    ["Roboto-Light", [100]],
    ["Gill-Sans", [200, 300]],
    ["Gillsans-Semibold", [400]],
    ["Gills-Sans-Bold", [500, 600]],
  ),
  SortsMillGoudy: family(["SortsMillGoudy-Regular", [100, 200, 300, 400, 500, 600]]),
  Montserrat: family(
    ["Montserrat-Light", [100, 200]],
    ["Montserrat-Medium", [300]],
    ["Montserrat-Regular", [400]],
    ["Montserrat-Bold", [500]],
    ["Montserrat-ExtraBold", [600]],
  ),
  VendeurStamp: family(["Vendeur-Stamp", [100, 200, 300, 400, 500, 600]]),
};

export const fonts = {
  heading: "Lato",
  body: "Lato",
  headingSecondary: "Lato",
  youMightLikeText: "Lato-Bold",
  headerFont: "Montserrat-Regular",
};
