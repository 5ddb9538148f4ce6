/**
 * The option groups of dishes: id | heading | kind of choice | options, separated by ";". With
 * "one, required", the first option is the default. With "one, to choose", the guest has to choose.
 * An option may cost more ("Shrimp +5.99"), leave something out ("No Onions"), and open further
 * groups ("Side salad > dressing").
 */
export const groups = `
dressing    | Dressing                | one, required  | House vinaigrette; Ranch; Caesar; Blue cheese; Oil and vinegar; Without dressing
protein     | Add to your salad       | many           | Grilled chicken +4.49; Grilled shrimp +6.49; Salmon +8.49; Sliced sirloin +7.99; Avocado +2.49
leave-out   | Made with               | many           | No Onions; No Tomatoes; No Cheese
sauce       | Sauce                   | one, required  | Marinara; Meat sauce +1.49; Alfredo +1.99; Spicy tomato
pasta-plus  | Make it more            | many           | Meatballs +4.49; Italian sausage +4.49; Grilled chicken +4.49; Shrimp +5.99
starter     | Comes with              | one, required  | House salad > dressing & salad-less; Soup > soup-kind; Neither
soup-kind   | Your soup               | one, to choose | Minestrone; Chicken & gnocchi; Sausage & kale
salad-less  | Made with               | many           | No Onions; No Croutons
temperature | Temperature             | temperature    | Rare; Medium Rare; Medium; Medium Well; Well Done
first-side  | First side              | one, required  | French fries; Potatoes > potato-kind; Side salad > dressing; Steamed broccoli; Rice pilaf; Asparagus +1.99
second-side | Second side             | one            | Coleslaw; Potatoes > potato-kind; Side salad > dressing; Green beans; Corn on the cob
potato-kind | Your potatoes           | one, required  | Baked > potato-top; Mashed > gravy; Sweet potato fries +0.99
potato-top  | On your potato          | many           | Butter; Sour cream; Cheddar +0.79; Bacon +0.99; Green onions
gravy       | Gravy                   | one            | Brown gravy; Mushroom gravy +0.79
steak-top   | On top                  | many           | Garlic butter +1.49; Mushrooms +2.49; Blue cheese +2.49; Shrimp skewer +6.99
bun-cheese  | Cheese                  | one, required  | Cheddar; Swiss; Pepper jack; Blue cheese +0.99; Without cheese
bun-plus    | Add                     | many           | Bacon +1.99; Avocado +2.49; Fried egg +1.49; Jalapeños +0.79
crust       | Crust                   | one, required  | Classic; Whole wheat; Gluten-sensitive +2.49
pizza-top   | Toppings                | many           | Mushrooms +1.29; Olives +1.29; Peppers +1.29; Pepperoni +1.99; Extra cheese +1.99
wing-sauce  | Sauce                   | one, required  | Buffalo; Barbecue; Honey garlic; Dry rub; Plain
child-side  | A side                  | one, required  | Fries; Broccoli; Apple slices; Pasta
child-drink | A drink                 | one, required  | Milk; Apple juice; Lemonade; Water
filling     | Fillings                | many           | Cheese; Mushrooms; Ham +1.29; Spinach; Peppers; Tomatoes
sweet-top   | On top                  | many           | Strawberry sauce; Chocolate sauce; Vanilla ice cream +1.99; Whipped cream
ice         | Ice                     | one            | Regular; Less; None
first-pour  | First glass             | one, required  | Chardonnay; Sauvignon blanc; Pinot noir; Merlot; Cabernet
second-pour | Second glass            | one, required  | Sauvignon blanc; Chardonnay; Pinot noir; Merlot; Cabernet
third-pour  | Third glass             | one, required  | Pinot noir; Chardonnay; Sauvignon blanc; Merlot; Cabernet
utensils    | Plates and cutlery      | one, required  | For everyone; None, thank you
`;

/**
 * The kinds of dishes: name | sizes with their price factors | option groups. An asterisk marks the
 * default size.
 */
export const kinds = `
simple   | Regular                                  |
starter  | Regular                                  | leave-out
oysters  | Half a dozen*; A dozen 1.9               |
wings    | Ten*; Twenty 1.85                        | wing-sauce
soup     | Bowl*; Cup 0.75; Quart to share 2.4      |
salad    | Regular*; Large 1.4                      | dressing, protein, leave-out
pasta    | Regular*; Lighter portion 0.8            | starter, sauce, pasta-plus
steak    | 8 oz 1; 12 oz 1.3; 16 oz 1.55            | temperature, first-side, second-side, steak-top
grill    | Regular                                  | first-side, second-side
burger   | Regular*; Double 1.35                    | temperature, bun-cheese, bun-plus, first-side, leave-out
sandwich | Regular                                  | first-side, leave-out
pizza    | Regular                                  | crust, pizza-top
child    | Regular                                  | child-side, child-drink
potato   | Regular                                  | potato-top
omelette | Regular                                  | filling
topping  | Regular                                  | sweet-top
drink    | Regular*; Large 1.3                      | ice
liquor   | Glass*; Pitcher 3.6                      |
beer     | 16 oz*; 22 oz 1.35                       |
wine     | 6 oz*; 9 oz 1.45; Bottle 3.8             |
bottle   | Bottle                                   |
flight   | Three glasses                            | first-pour, second-pour, third-pour
tray     | Serves 8*; Serves 16 1.9                 | utensils
`;

/** The names of the options' pictures, which are `.webp` files in `/pictures/food/`. */
export const pictures: Readonly<Record<string, string>> = {
  "French fries": "french-fries",
  "Sweet potato fries": "sweet-potato-fries",
  Potatoes: "baked-potato",
  Baked: "baked-potato",
  Mashed: "mashed-potatoes",
  "Side salad": "side-salad",
  "House salad": "garden-salad",
  "Steamed broccoli": "steamed-broccoli",
  "Rice pilaf": "rice-pilaf",
  Asparagus: "asparagus",
  Coleslaw: "coleslaw",
  "Green beans": "green-beans",
  "Corn on the cob": "corn-on-the-cob",
  Soup: "tomato-soup",
  Minestrone: "minestrone",
  "Chicken & gnocchi": "chicken-gnocchi-soup",
  "Sausage & kale": "sausage-kale-soup",
  Meatballs: "meatballs",
  "Grilled chicken": "grilled-chicken",
  "Grilled shrimp": "grilled-shrimp",
  Shrimp: "grilled-shrimp",
  Salmon: "grilled-salmon",
  "Sliced sirloin": "sirloin",
};

/** Descriptions of options. */
export const notes: Readonly<Record<string, string>> = {
  Rare: "A cool, red center",
  "Medium Rare": "A warm, red center",
  Medium: "A warm, pink center",
  "Medium Well": "A hot, slightly pink center",
  "Well Done": "Cooked through, no pink",
};
