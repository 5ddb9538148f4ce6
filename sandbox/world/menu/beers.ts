/** The beers: name | style | alcohol in % | origin | text. */
export const beers = {
  "On Tap": `
House Lager        | Lager        | 4.6 | Here           | Light, cold and always fresh.
Harbor Light       | Pilsner      | 4.9 | Portland, ME   | Crisp, with a dry finish.
Orchard Wheat      | Wheat beer   | 5.2 | Denver, CO     | Cloudy, with orange and coriander.
Copper Kettle      | Amber ale    | 5.6 | Austin, TX     | Toasted malt and caramel.
Juniper Haze       | Hazy IPA     | 6.8 | Burlington, VT | Soft and full of fruit.
Night Ferry        | Stout        | 5.9 | Seattle, WA    | Coffee and dark chocolate.
The Last Barrel    | Barley wine  |     | Asheville, NC  | Different every winter.`,
  "Bottles & Cans": `
Sunday Radler      | Radler       | 2.5 | Milwaukee, WI  | Half lager, half grapefruit.
Red Barn Cider     | Cider        | 5.0 | Yakima, WA     | Dry apples.
Abbey Road No. 8   | Dubbel       | 8.0 | Belgium        | Plums, figs and spice.
Zero Hour          | Alcohol-free | 0.4 | Germany        | All the taste.`,
};
