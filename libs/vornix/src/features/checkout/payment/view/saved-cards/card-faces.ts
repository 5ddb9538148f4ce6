import type { Color } from "vornix/ui/style/style-types";

interface CardFace {
  logo: string;
  /** The logo's size, in points. */
  height: number;
  width: number;
  gradient: readonly [Color, Color, Color];
  textColor?: Color;
}

const amex: CardFace = {
  logo: "american-express-logo",
  height: 16,
  width: 60,
  gradient: [
    "mobileAmericanExpressGradientFirst",
    "mobileAmericanExpressGradientSecond",
    "mobileAmericanExpressGradientThird",
  ],
};

const faces: Record<string, CardFace> = {
  visa: {
    logo: "mobile-visa-logo",
    height: 8,
    width: 28,
    gradient: ["mobileVisaGradientFirst", "mobileVisaGradientSecond", "mobileVisaGradientThird"],
  },
  mastercard: {
    logo: "mobile-mastercard",
    height: 20,
    width: 24,
    gradient: [
      "mobileMasterCardGradientFirst",
      "mobileMasterCardGradientSecond",
      "mobileMasterCardGradientThird",
    ],
  },
  discover: {
    logo: "mobile-discover-card",
    height: 8,
    width: 50,
    gradient: [
      "mobileDiscoverGradientFirst",
      "mobileDiscoverGradientSecond",
      "mobileDiscoverGradientThird",
    ],
    textColor: "grey300",
  },
  "american-express": amex,
  amex,
  jcb: {
    logo: "jcb-card-logo",
    height: 12,
    width: 23,
    gradient: [
      "mobileJcbCardGradientFirst",
      "mobileJcbCardGradientSecond",
      "mobileJcbCardGradientThird",
    ],
  },
};

/** Other types of cards have Visa's colours and no logo. */
const anyCard: CardFace = { ...faces.visa, logo: "", width: 0 };

export const cardFace = (type?: string | null) => faces[type?.toLowerCase() ?? ""] ?? anyCard;
