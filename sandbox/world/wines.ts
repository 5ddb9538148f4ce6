import { listOf, readTable } from "./table";

/**
 * The wine list: name | vintage | grape | flavor | country | region | subregion | price |
 * milliliters | badges | pairing codes | notes.
 */
const table = `
Stone Gate Cabernet      | 2019 | Cabernet Sauvignon | Full-bodied red  | USA       | Napa Valley     | Rutherford       |  92 |  750 | 90 Pt. Club, Coravin | WP1, WP2 | Black cherry, cedar and a long finish.
Stone Gate Cabernet      | 2016 | Cabernet Sauvignon | Full-bodied red  | USA       | Napa Valley     | Rutherford       | 210 | 1500 | 90 Pt. Club          | WP1      | The same hill, in a magnum and a warmer year.
Old Orchard Merlot       | 2020 | Merlot             | Medium-bodied red| USA       | Columbia Valley | Yakima           |  44 |  750 |                      | WP2, WP4 | Plums and a little chocolate.
Fog Line Pinot Noir      | 2021 | Pinot Noir         | Light red        | USA       | Sonoma          | Russian River    |  58 |  750 | Coravin              | WP2, WP3 | Red berries and forest floor.
Fog Line Pinot Noir      | 2021 | Pinot Noir         | Light red        | USA       | Sonoma          | Russian River    |  31 |  375 | Half Bottles         | WP2, WP3 | The half bottle, for one.
Quarry Road Zinfandel    | 2020 | Zinfandel          | Full-bodied red  | USA       | Lodi            |                  |  39 |  750 |                      | WP2      | Jam, pepper and sunshine.
Harbor Chardonnay        | 2022 | Chardonnay         | Rich white       | USA       | Sonoma          | Carneros         |  46 |  750 | Coravin              | WP3, WP4 | Pear, vanilla and butter.
Harbor Chardonnay        | 2022 | Chardonnay         | Rich white       | USA       | Sonoma          | Carneros         |  25 |  375 | Half Bottles         | WP3, WP4 | The half bottle of our house white.
Silver Creek Riesling    | 2022 | Riesling           | Aromatic white   | USA       | Finger Lakes    |                  |  34 |  750 |                      | WP3, WP5 | Lime, peach and a touch of sweetness.
Château Rivière          | 2015 | Bordeaux Blend     | Full-bodied red  | France    | Bordeaux        | Saint-Émilion    | 145 |  750 | 90 Pt. Club          | WP1      | Tobacco, cassis and fine tannins.
Domaine Vauclair         | 2018 | Pinot Noir         | Light red        | France    | Burgundy        | Volnay           | 160 |  750 | 90 Pt. Club          | WP2      | Silk, cherries and a little earth.
Clos des Brumes          | 2021 | Sauvignon Blanc    | Crisp white      | France    | Loire           | Sancerre         |  62 |  750 |                      | WP3      | Grapefruit and wet stone.
Maison Claire Brut       |      | Champagne Blend    | Sparkling        | France    | Champagne       |                  |  98 |  750 | 90 Pt. Club          | WP3, WP5 | Brioche, apple and tiny bubbles.
Maison Claire Brut       |      | Champagne Blend    | Sparkling        | France    | Champagne       |                  |  38 |  187 | Splits               | WP3, WP5 | Just enough for two glasses.
Mas Lavande Rosé         | 2023 | Grenache           | Rosé             | France    | Provence        |                  |  41 |  750 |                      | WP3, WP4 | Strawberries and sea air.
Tenuta Rocca Alta        | 2017 | Nebbiolo           | Full-bodied red  | Italy     | Piedmont        | Barolo           | 130 |  750 | 90 Pt. Club, Coravin | WP1, WP4 | Roses, tar and patience.
Podere Tre Cipressi      | 2020 | Sangiovese         | Medium-bodied red| Italy     | Tuscany         | Chianti Classico |  48 |  750 |                      | WP2, WP4 | Sour cherries and dried herbs.
Villa Serena Pinot Grigio| 2023 | Pinot Grigio       | Crisp white      | Italy     | Veneto          |                  |  32 |  750 |                      | WP3, WP4 | Lemon and almonds.
Villa Serena Prosecco    |      | Glera              | Sparkling        | Italy     | Veneto          | Valdobbiadene    |  36 |  750 |                      | WP5      | Pears and white flowers.
Colle d'Oro Moscato      | 2023 | Moscato            | Sweet            | Italy     | Piedmont        | Asti             |  30 |  750 |                      | WP5      | Peaches, honey and a light fizz.
Finca del Viento         | 2018 | Tempranillo        | Medium-bodied red| Spain     | Rioja           |                  |  52 |  750 |                      | WP1, WP2 | Leather, vanilla and dried figs.
Mar Azul Albariño        | 2022 | Albariño           | Crisp white      | Spain     | Rías Baixas     |                  |  42 |  750 |                      | WP3      | Salt, apricot and lime.
Alto Sol Malbec          | 2021 | Malbec             | Full-bodied red  | Argentina | Mendoza         | Uco Valley       |  45 |  750 | 90 Pt. Club          | WP1, WP2 | Violets and dark plums.
Alto Sol Malbec          | 2019 | Malbec             | Full-bodied red  | Argentina | Mendoza         | Uco Valley       | 190 | 3000 |                      | WP1      | A double magnum for a long table.
Long Cloud Sauvignon     | 2023 | Sauvignon Blanc    | Crisp white      | New Zealand | Marlborough   |                  |  38 |  750 |                      | WP3      | Passion fruit and cut grass.
Red Plain Shiraz         | 2020 | Shiraz             | Full-bodied red  | Australia | Barossa Valley  |                  |  54 |  750 |                      | WP1, WP2 | Blackberries, pepper and smoke.
Quinta do Porto Tawny    |      | Port Blend         | Sweet            | Portugal  | Douro           |                  |  64 |  750 | Coravin              | WP5      | Twenty years in small barrels.
`;

/** The codes that connect wines with dishes, and their names. */
export const pairings: Record<string, string> = {
  WP1: "Steaks",
  WP2: "From the grill",
  WP3: "Fish and seafood",
  WP4: "Pasta",
  WP5: "Desserts",
};

export interface CellarWine {
  id: string;
  name: string;
  vintage: string;
  varietal: string;
  flavor: string;
  country: string;
  region: string;
  subregion: string;
  price: number;
  size: number;
  badges: string[];
  pairings: string[];
  notes: string;
  picture: string;
}

const bottles: [flavor: RegExp, picture: string][] = [
  [/red/, "bottle-red"],
  [/Rosé/, "bottle-rose"],
  [/Sparkling/, "bottle-sparkling"],
];
const pictureOf = (flavor: string) =>
  bottles.find(([look]) => look.test(flavor))?.[1] ?? "bottle-white";

export const wines: readonly CellarWine[] = readTable(table).map(
  (
    [
      name,
      vintage,
      varietal,
      flavor,
      country,
      region,
      subregion,
      price,
      size,
      badges,
      codes,
      notes,
    ],
    index,
  ) => ({
    id: String(7001 + index),
    name,
    vintage,
    varietal,
    flavor,
    country,
    region,
    subregion,
    notes,
    price: Number(price),
    size: Number(size),
    badges: listOf(badges),
    pairings: listOf(codes),
    picture: pictureOf(flavor),
  }),
);

export const findWine = (id: string | undefined) => wines.find((wine) => wine.id === id);
