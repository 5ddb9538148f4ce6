/**
 * The font files by brand and font name. Paths are relative to `@expo-google-fonts/`. Fonts that
 * aren't free are replaced by similar ones. Families such as "Montserrat" have entries of their own,
 * because HTML texts name the family, not the weight.
 */
export const fontFiles: Record<string, Record<string, string>> = {
  PQ: {
    VEZuradod: "cabin/400Regular/Cabin_400Regular.ttf",
    pq_brotherlight: "cabin/400Regular/Cabin_400Regular.ttf",
    pq_brotherregular: "cabin/400Regular/Cabin_400Regular.ttf",
    pq_brothermedium: "cabin/500Medium/Cabin_500Medium.ttf",
    pq_brotherextrabold: "cabin/700Bold/Cabin_700Bold.ttf",
  },
  DZ: {
    Montserrat: "montserrat/400Regular/Montserrat_400Regular.ttf",
    "Montserrat-Light": "montserrat/300Light/Montserrat_300Light.ttf",
    "Montserrat-Regular": "montserrat/400Regular/Montserrat_400Regular.ttf",
    "Montserrat-Medium": "montserrat/500Medium/Montserrat_500Medium.ttf",
    "Montserrat-Bold": "montserrat/700Bold/Montserrat_700Bold.ttf",
    "Montserrat-ExtraBold": "montserrat/800ExtraBold/Montserrat_800ExtraBold.ttf",
    LeagueGothic: "league-gothic/400Regular/LeagueGothic_400Regular.ttf",
    "LeagueGothic-Regular": "league-gothic/400Regular/LeagueGothic_400Regular.ttf",
  },
  FW: {
    Roboto: "roboto/400Regular/Roboto_400Regular.ttf",
    "Roboto-Light": "roboto/300Light/Roboto_300Light.ttf",
    "Roboto-Regular": "roboto/400Regular/Roboto_400Regular.ttf",
    "Roboto-Medium": "roboto/500Medium/Roboto_500Medium.ttf",
    "Roboto-Bold": "roboto/700Bold/Roboto_700Bold.ttf",
    Oswald: "oswald/400Regular/Oswald_400Regular.ttf",
    "Oswald-Medium": "oswald/500Medium/Oswald_500Medium.ttf",
    "Oswald-SemiBold": "oswald/600SemiBold/Oswald_600SemiBold.ttf",
    "Oswald-Bold": "oswald/700Bold/Oswald_700Bold.ttf",
  },
  MQ: {
    Karla: "karla/400Regular/Karla_400Regular.ttf",
    "Karla-Light": "karla/300Light/Karla_300Light.ttf",
    "Karla-Regular": "karla/400Regular/Karla_400Regular.ttf",
    "Karla-Medium": "karla/500Medium/Karla_500Medium.ttf",
    "Karla-Bold": "karla/700Bold/Karla_700Bold.ttf",
    "Karla-ExtraBold": "karla/800ExtraBold/Karla_800ExtraBold.ttf",
    Bebas: "bebas-neue/400Regular/BebasNeue_400Regular.ttf",
    "Bebas-New": "bebas-neue/400Regular/BebasNeue_400Regular.ttf",
  },
  A38: {
    Barlow: "barlow/400Regular/Barlow_400Regular.ttf",
    "Barlow-Light": "barlow/300Light/Barlow_300Light.ttf",
    "Barlow-Regular": "barlow/400Regular/Barlow_400Regular.ttf",
    "Barlow-Medium": "barlow/500Medium/Barlow_500Medium.ttf",
    "Barlow-SemiBold": "barlow/600SemiBold/Barlow_600SemiBold.ttf",
    "Barlow-Bold": "barlow/700Bold/Barlow_700Bold.ttf",
    "Barlow-ExtraBold": "barlow/800ExtraBold/Barlow_800ExtraBold.ttf",
    A38: "jost/400Regular/Jost_400Regular.ttf",
    "A38-Light": "jost/300Light/Jost_300Light.ttf",
    "A38-Regular": "jost/400Regular/Jost_400Regular.ttf",
    "A38-Bold": "jost/600SemiBold/Jost_600SemiBold.ttf",
  },
  NQ: {
    Now: "poppins/400Regular/Poppins_400Regular.ttf",
    "Now-Regular": "poppins/400Regular/Poppins_400Regular.ttf",
    "Now-Medium": "poppins/500Medium/Poppins_500Medium.ttf",
    "Now-Bold": "poppins/600SemiBold/Poppins_600SemiBold.ttf",
    WickedGrit: "poppins/500Medium/Poppins_500Medium.ttf",
    NanumGothic: "lato/400Regular/Lato_400Regular.ttf",
    "Nanum-Gothic-Regular": "lato/400Regular/Lato_400Regular.ttf",
    "NanumGothic-Bold": "lato/700Bold/Lato_700Bold.ttf",
    "Nanum-Gothic-ExtraBold": "lato/700Bold/Lato_700Bold.ttf",
    "Teko-Light": "oswald/400Regular/Oswald_400Regular.ttf",
    "Teko-Regular": "oswald/400Regular/Oswald_400Regular.ttf",
    "Teko-Medium": "oswald/500Medium/Oswald_500Medium.ttf",
    "Teko-Semi-Bold": "oswald/600SemiBold/Oswald_600SemiBold.ttf",
    "Teko-Bold": "oswald/600SemiBold/Oswald_600SemiBold.ttf",
  },
  QN: {
    Lato: "lato/400Regular/Lato_400Regular.ttf",
    "Lato-Light": "lato/300Light/Lato_300Light.ttf",
    "Lato-Regular": "lato/400Regular/Lato_400Regular.ttf",
    "Lato-Bold": "lato/700Bold/Lato_700Bold.ttf",
    "Lato-Italic": "lato/400Regular_Italic/Lato_400Regular_Italic.ttf",
    "SortsMillGoudy-Regular": "sorts-mill-goudy/400Regular/SortsMillGoudy_400Regular.ttf",
  },
  JX: {
    TradeGothicLTStd: "libre-franklin/400Regular/LibreFranklin_400Regular.ttf",
    "TradeGothicLTStd-Light": "libre-franklin/300Light/LibreFranklin_300Light.ttf",
    "TradeGothicLTStd-Medium": "libre-franklin/500Medium/LibreFranklin_500Medium.ttf",
    "TradeGothicLTStd-Bold": "libre-franklin/700Bold/LibreFranklin_700Bold.ttf",
    "TradeGothicLTStd-ExtraBold": "libre-franklin/800ExtraBold/LibreFranklin_800ExtraBold.ttf",
  },
};

/** The font files of web sites that use more or other fonts than the phone app. */
export const siteFontFiles: typeof fontFiles = {
  UZ: fontFiles.DZ,
  MQ: {
    ...fontFiles.MQ,
    AvenierBlack: "karla/800ExtraBold/Karla_800ExtraBold.ttf",
    AvenierRoman: "karla/400Regular/Karla_400Regular.ttf",
  },
  IW: {
    ...fontFiles.QN,
    "Lato-ExtraBold": "lato/900Black/Lato_900Black.ttf",
    "Montserrat-Regular": "montserrat/400Regular/Montserrat_400Regular.ttf",
    "Vendeur-Stamp": "oswald/500Medium/Oswald_500Medium.ttf",
  },
  WJ: {
    "LondrinaSolid-Regular": "londrina-solid/400Regular/LondrinaSolid_400Regular.ttf",
    "LondrinaSolid-Black": "londrina-solid/900Black/LondrinaSolid_900Black.ttf",
    "Terfens-Regular": "cabin/400Regular/Cabin_400Regular.ttf",
    "Terfens-Medium": "cabin/500Medium/Cabin_500Medium.ttf",
    "Terfens-Bold": "cabin/700Bold/Cabin_700Bold.ttf",
  },
};

/** Returns the font files of a brand's phone app. Brands without an entry use those of PQ. */
export function fontFilesOf(conceptCode: string) {
  return fontFiles[conceptCode] ?? fontFiles.PQ;
}
