/**
 * The dishes by category. A row is: code (also names the picture) | name | price | calories | kind
 * (see `options.ts`) | marks | description.
 *
 * Marks: GF guest favorite, NI new, SP spicy, VG vegetarian, GS gluten-sensitive, salt (much
 * sodium), breakfast (sold until 2 PM), dine-in, to-go, ahead (ordered a day ahead).
 */
export const dishes: Record<string, string> = {
  Starters: `
calamari               | Crispy Calamari            | 11.99 |  670 | starter | GF           | Tender rings, lightly breaded, with marinara and a lemon.
mozzarella-sticks      | Mozzarella Sticks          |  9.49 |  800 | starter | VG           | Breaded, fried until the cheese gives in, with marinara.
stuffed-mushrooms      | Stuffed Mushrooms          | 10.49 |  380 | starter |              | Filled with crab, herbs and breadcrumbs, and baked.
bruschetta             | Tomato Bruschetta          |  8.99 |  420 | starter | VG           | Ripe tomatoes, basil and garlic on toasted bread.
garlic-breadsticks     | Garlic Breadsticks         |  4.99 |  560 | simple  | VG, GF       | Half a dozen, brushed with garlic butter.
meatballs              | Meatballs in Tomato Sauce  | 10.99 |  610 | starter |              | Beef and pork, simmered for hours.
shrimp-cocktail        | Shrimp Cocktail            | 13.49 |  210 | starter | GS           | Six chilled shrimp with a horseradish sauce.
oysters                | Oysters on the Half Shell  | 18.99 |  120 | oysters | GS, dine-in  | Opened when you order, with lemon and mignonette.
crab-cakes             | Crab Cakes                 | 15.99 |  480 | starter | GF           | Mostly crab, with a mustard sauce.
spinach-artichoke-dip  | Spinach-Artichoke Dip      | 10.99 |  930 | starter | VG           | Warm and creamy, with crisps for dipping.
chicken-wings          | Chicken Wings              | 12.99 |  890 | wings   | SP           | Ten wings, tossed in the sauce that you pick.
nachos                 | Loaded Nachos              | 12.49 | 1420 | starter | salt         | Cheese, beans, jalapeños, tomatoes and sour cream.
loaded-potato-skins    | Loaded Potato Skins        |  9.99 |  980 | starter |              | Cheddar, bacon and green onions.
onion-rings            | Onion Rings                |  8.49 |  760 | simple  | VG           | Thick-cut, in a crisp batter.
coconut-shrimp         | Coconut Shrimp             | 13.99 |  720 | starter | NI           | Fried in coconut, with a sweet chili sauce.
tuna-tartare           | Tuna Tartare               | 16.99 |  310 | starter | NI           | With avocado, sesame and crisps.
cheese-board           | Cheese Board               | 17.99 |  840 | starter | VG           | Four cheeses, fruit, nuts and honey.
bread-basket           | Bread Basket               |  5.49 |  490 | simple  | VG           | From our oven, with salted butter.`,

  Soups: `
minestrone             | Minestrone                 |  6.99 |  110 | soup    | VG           | Vegetables, beans and pasta in a tomato broth.
tomato-soup            | Roasted Tomato Soup        |  6.49 |  190 | soup    | VG, GS       | With basil and a little cream.
chicken-gnocchi-soup   | Chicken & Gnocchi Soup     |  7.49 |  230 | soup    | GF           | Creamy, with spinach and potato dumplings.
sausage-kale-soup      | Sausage & Kale Soup        |  7.49 |  220 | soup    | SP           | Potatoes, kale and spicy sausage.
clam-chowder           | Clam Chowder               |  7.99 |  310 | soup    |              | Clams, potatoes and bacon in cream.
lobster-bisque         | Lobster Bisque             | 10.99 |  340 | soup    | NI           | Finished with sherry.
french-onion-soup      | French Onion Soup          |  8.49 |  360 | soup    | salt         | Under toast and melted cheese.
potato-soup            | Loaded Potato Soup         |  6.99 |  390 | soup    |              | With cheddar and bacon.
chicken-noodle-soup    | Chicken Noodle Soup        |  6.99 |  180 | soup    |              | What you want on a rainy day.
black-bean-soup        | Black Bean Soup            |  6.49 |  240 | soup    | VG, GS       | With lime and cilantro.`,

  Salads: `
caesar-salad           | Caesar Salad               | 10.49 |  450 | salad   | GF           | Romaine, croutons, parmesan and our own dressing.
garden-salad           | Garden Salad               |  8.99 |  150 | salad   | VG, GS       | Greens, tomatoes, cucumber, olives and peppers.
greek-salad            | Greek Salad                | 11.49 |  380 | salad   | VG, GS       | Feta, olives, cucumber and red onion.
caprese-salad          | Caprese Salad              | 10.99 |  330 | simple  | VG, GS       | Tomatoes, fresh mozzarella and basil.
wedge-salad            | Wedge Salad                |  9.99 |  490 | salad   | GS           | Iceberg, bacon, tomatoes and blue cheese.
cobb-salad             | Cobb Salad                 | 14.49 |  690 | salad   | GS           | Chicken, egg, avocado, bacon and blue cheese.
spinach-salad          | Spinach Salad              | 10.99 |  340 | salad   |              | Egg, mushrooms and a warm bacon dressing.
beet-goat-cheese-salad | Beet & Goat Cheese Salad   | 11.99 |  360 | salad   | VG, GS, NI   | Roasted beets, walnuts and arugula.
grilled-chicken-salad  | Grilled Chicken Salad      | 13.99 |  540 | salad   | GF           | A sliced breast over greens.
seafood-salad          | Seafood Salad              | 17.49 |  520 | salad   | GS           | Shrimp, crab and avocado.
island-salad           | Island Salad               | 13.49 |  480 | salad   | NI           | Mango, pineapple, chicken and toasted coconut.
steak-salad            | Steak Salad                | 16.99 |  640 | salad   |              | Sliced sirloin, onions and blue cheese.`,

  Pasta: `
spaghetti-bolognese    | Spaghetti Bolognese        | 15.49 |  780 | pasta   |              | Beef, tomatoes and red wine, simmered slowly.
spaghetti-meatballs    | Spaghetti & Meatballs      | 16.99 | 1120 | pasta   | GF           | Three big ones, in tomato sauce.
fettuccine-alfredo     | Fettuccine Alfredo         | 16.49 | 1310 | pasta   | VG           | Cream, butter and parmesan, made to order.
chicken-alfredo        | Chicken Alfredo            | 19.49 | 1570 | pasta   | GF, salt     | Our Alfredo with a sliced chicken breast.
shrimp-scampi          | Shrimp Scampi              | 19.99 |  510 | pasta   |              | Garlic, white wine, lemon and asparagus.
lasagna                | Lasagna Classico           | 18.49 |  940 | pasta   | GF           | Seven layers, baked this morning.
ravioli                | Cheese Ravioli             | 16.49 |  680 | pasta   | VG           | Filled with ricotta, under marinara or meat sauce.
baked-ziti             | Baked Ziti                 | 16.49 |  910 | pasta   | VG           | Five cheeses and a crust on top.
carbonara              | Carbonara                  | 17.99 | 1180 | pasta   |              | Bacon, egg, cheese and black pepper.
linguine-clams         | Linguine with Clams        | 19.49 |  620 | pasta   |              | In the shell, with garlic and parsley.
pesto-pasta            | Pesto Pasta                | 15.99 |  830 | pasta   | VG           | Basil, pine nuts and good oil.
seafood-linguine       | Seafood Linguine           | 22.99 |  740 | pasta   | SP           | Shrimp, clams and mussels in a spicy tomato sauce.
gnocchi                | Potato Gnocchi             | 16.49 |  720 | pasta   | VG, NI       | With browned butter and sage.
mac-and-cheese         | Mac & Cheese               | 13.99 | 1050 | pasta   | VG           | Three cheeses and buttered crumbs.
eggplant-parmigiana    | Eggplant Parmigiana        | 17.49 |  890 | pasta   | VG           | Breaded, baked and served with spaghetti.
chicken-parmigiana     | Chicken Parmigiana         | 19.99 | 1060 | pasta   | GF           | Crisp chicken under tomato sauce and mozzarella.`,

  Steaks: `
sirloin                | Center-Cut Sirloin         | 19.99 |  380 | steak   | GF, GS       | Lean and full of flavor.
ribeye                 | Ribeye                     | 29.99 |  860 | steak   | GF, GS       | Marbled, and better for it.
filet-mignon           | Filet Mignon               | 32.99 |  470 | steak   | GS           | Our most tender cut.
new-york-strip         | New York Strip             | 28.99 |  640 | steak   | GS           | Firm, with a good crust.
t-bone                 | T-Bone                     | 34.99 | 1010 | steak   | GS           | Strip and filet, one on each side of the bone.
prime-rib              | Slow-Roasted Prime Rib     | 27.99 |  980 | steak   | GS, salt     | Sliced to order, with its juices.
steak-and-lobster      | Filet & Lobster Tail       | 44.99 |  720 | steak   | GS           | For when you can't decide.
surf-and-turf          | Sirloin & Grilled Shrimp   | 26.99 |  560 | steak   | GS           | Six ounces of sirloin with a skewer of shrimp.
beef-kebab             | Beef Kebab                 | 18.99 |  610 | steak   |              | With peppers and onions.`,

  "From the Grill": `
baby-back-ribs         | Baby Back Ribs             | 24.99 | 1240 | grill   | GF           | Slow-cooked, then glazed over the fire.
grilled-chicken        | Grilled Chicken            | 16.99 |  430 | grill   | GS           | Marinated in herbs and lemon.
roast-chicken          | Roast Half Chicken         | 17.99 |  780 | grill   | GS           | With lemon, thyme and its own juices.
jerk-chicken           | Jerk Chicken               | 17.49 |  560 | grill   | SP           | Allspice, chili and lime.
pork-chop              | Grilled Pork Chop          | 18.99 |  640 | grill   | GS           | Thick-cut, with apple butter.
lamb-chops             | Lamb Chops                 | 33.99 |  710 | grill   | GS           | With mint and garlic.
short-ribs             | Braised Short Ribs         | 26.99 |  920 | grill   | NI           | Six hours in red wine.
grilled-vegetables     | Grilled Vegetables         | 13.49 |  260 | grill   | VG, GS       | What the market had, with herb oil.`,

  Seafood: `
grilled-salmon         | Grilled Salmon             | 22.99 |  530 | grill   | GF, GS       | With herb butter.
blackened-fish         | Blackened Redfish          | 21.99 |  460 | grill   | SP           | From a very hot pan.
mahi-mahi              | Mahi-Mahi                  | 22.49 |  420 | grill   | GS           | With pineapple salsa.
seared-tuna            | Seared Tuna                | 24.99 |  390 | grill   | NI           | Sesame crust, rare in the middle.
seared-scallops        | Seared Scallops            | 27.99 |  440 | grill   | GS           | With lemon and brown butter.
lobster-tail           | Lobster Tail               | 34.99 |  350 | grill   | GS           | Broiled, with drawn butter.
steamed-lobster        | Steamed Whole Lobster      | 38.99 |  440 | grill   | GS, dine-in  | A pound and a quarter, with a bib.
crab-legs              | Snow Crab Legs             | 36.99 |  420 | grill   | GS, dine-in  | A pound, with drawn butter.
grilled-shrimp         | Grilled Shrimp             | 19.99 |  330 | grill   | GS           | Two skewers over rice.
fried-shrimp           | Fried Shrimp               | 18.99 |  790 | grill   |              | A dozen, with cocktail sauce.
fish-and-chips         | Fish & Chips               | 17.49 | 1090 | grill   | GF           | Cod in beer batter.
steamed-mussels        | Steamed Mussels            | 16.99 |  480 | starter |              | White wine, shallots and toast for the broth.
seafood-paella         | Seafood Paella             | 26.99 |  810 | simple  | ahead        | For two. Our kitchen starts it a day ahead.`,

  "Burgers & Sandwiches": `
cheeseburger           | Cheeseburger               | 13.49 |  910 | burger  | GF           | Half a pound, with lettuce, tomato and onion.
bacon-burger           | Bacon Burger               | 14.99 | 1060 | burger  |              | Smoked bacon and cheddar.
mushroom-burger        | Mushroom & Swiss Burger    | 14.49 |  980 | burger  |              | With mushrooms in butter.
chicken-sandwich       | Grilled Chicken Sandwich   | 13.49 |  690 | sandwich|              | With avocado on a toasted roll.
club-sandwich          | Club Sandwich              | 13.99 |  870 | sandwich|              | Turkey, bacon and three slices of toast.
fish-sandwich          | Crispy Fish Sandwich       | 13.49 |  780 | sandwich|              | With tartar sauce and slaw.
steak-sandwich         | Steak Sandwich             | 16.49 |  820 | sandwich| NI           | Sliced sirloin, onions and melted cheese.
pulled-pork-sandwich   | Pulled Pork Sandwich       | 13.49 |  840 | sandwich|              | With pickles and slaw.
blt                    | BLT                        | 11.49 |  610 | sandwich|              | Bacon, lettuce, tomato. That's all it needs.
hot-dog                | Hot Dog                    |  8.99 |  540 | sandwich|              | All beef, grilled.
fish-tacos             | Fish Tacos                 | 14.49 |  650 | starter | GF           | Three, with slaw and lime.
chicken-quesadilla     | Chicken Quesadilla         | 12.99 |  980 | starter | salt         | With peppers and sour cream.`,

  Flatbreads: `
margherita-pizza       | Margherita Flatbread       | 12.49 |  720 | pizza   | VG           | Tomato, mozzarella and basil.
pepperoni-pizza        | Pepperoni Flatbread        | 13.49 |  860 | pizza   | GF, salt     | Crisp at the edges.
vegetable-flatbread    | Garden Flatbread           | 12.99 |  640 | pizza   | VG, NI       | Roasted peppers, zucchini and goat cheese.`,

  "For Children": `
kids-spaghetti         | Little Spaghetti           |  6.99 |  340 | child   | VG           | With tomato sauce.
kids-chicken-fingers   | Chicken Fingers            |  7.49 |  460 | child   | GF           | Three, crisp and warm.
kids-burger            | Little Burger              |  7.49 |  420 | child   |              | With cheese, if you like.
kids-mac-and-cheese    | Little Mac & Cheese        |  6.99 |  390 | child   | VG           | Made with mild cheddar.
kids-pizza             | Little Pizza               |  7.49 |  430 | child   | VG           | Cheese or pepperoni.
kids-grilled-chicken   | Little Grilled Chicken     |  7.99 |  220 | child   | GS           | Cut into strips.`,

  Sides: `
french-fries           | French Fries               |  4.49 |  380 | simple  | VG           | Thin and salted.
sweet-potato-fries     | Sweet Potato Fries         |  4.99 |  410 | simple  | VG           | With a maple dip.
baked-potato           | Baked Potato               |  4.49 |  320 | potato  | GS           | With the toppings that you pick.
mashed-potatoes        | Mashed Potatoes            |  4.49 |  290 | simple  | VG, GS       | With butter, and more butter.
steamed-broccoli       | Steamed Broccoli           |  3.99 |   90 | simple  | VG, GS       | Still crisp.
asparagus              | Grilled Asparagus          |  5.99 |   80 | simple  | VG, GS       | With lemon.
corn-on-the-cob        | Corn on the Cob            |  3.99 |  190 | simple  | VG, GS       | With chili butter.
coleslaw               | Coleslaw                   |  3.49 |  170 | simple  | VG, GS       | Made every morning.
rice-pilaf             | Rice Pilaf                 |  3.99 |  230 | simple  | VG           | With herbs and toasted almonds.
creamed-spinach        | Creamed Spinach            |  5.49 |  260 | simple  | VG           | With nutmeg.
green-beans            | Green Beans                |  4.49 |   70 | simple  | VG, GS       | With garlic.
side-salad             | Side Salad                 |  4.99 |  110 | salad   | VG           | Small, and good with everything.`,

  Desserts: `
tiramisu               | Tiramisu                   |  8.99 |  470 | simple  | VG, GF       | Mascarpone, cocoa and ladyfingers in espresso.
chocolate-cake         | Chocolate Layer Cake       |  9.49 |  840 | simple  | VG           | Four layers. Bring a friend.
cheesecake             | Cheesecake                 |  8.99 |  690 | topping | VG, GF       | On a cookie crust.
creme-brulee           | Crème Brûlée               |  8.49 |  430 | simple  | VG, GS       | Crack it.
key-lime-pie           | Key Lime Pie               |  8.49 |  560 | simple  | VG           | Tart, with whipped cream.
apple-pie              | Warm Apple Pie             |  7.99 |  610 | topping | VG           | With cinnamon and a buttery crust.
ice-cream-sundae       | Ice Cream Sundae           |  6.99 |  720 | topping | VG           | Three scoops.
brownie                | Warm Brownie               |  7.49 |  780 | topping | VG           | With vanilla ice cream.
cannoli                | Cannoli                    |  6.99 |  380 | simple  | VG           | Filled when you order.
fruit-tart             | Fruit Tart                 |  7.99 |  410 | simple  | VG           | Vanilla cream under the season's fruit.
chocolate-lava-cake    | Chocolate Lava Cake        |  9.49 |  760 | simple  | VG, NI       | Warm, and soft in the middle.
panna-cotta            | Panna Cotta                |  7.49 |  390 | simple  | GS           | With berries.
berries-and-cream      | Berries & Cream            |  6.99 |  210 | simple  | VG, GS       | Just that.`,

  Brunch: `
pancakes               | Buttermilk Pancakes        |  9.99 |  740 | topping | VG, breakfast    | A stack of four, with syrup.
eggs-benedict          | Eggs Benedict              | 13.49 |  710 | simple  | GF, breakfast    | Ham, poached eggs and hollandaise.
omelette               | Three-Egg Omelette         | 11.99 |  520 | omelette| GS, breakfast    | Filled as you like.
waffles                | Belgian Waffles            | 10.49 |  690 | topping | VG, breakfast    | Crisp, with berries.
breakfast-plate        | Farmhouse Breakfast        | 12.99 |  930 | simple  | breakfast        | Eggs, bacon, potatoes and toast.`,

  Drinks: `
iced-tea               | Iced Tea                   |  3.29 |    0 | drink   | GF           | Freshly brewed, sweet or not.
lemonade               | Fresh Lemonade             |  3.99 |  160 | drink   |              | With mint.
cola                   | Cola                       |  3.29 |  140 | drink   |              | With as much ice as you like.
sparkling-water        | Sparkling Water            |  3.99 |    0 | drink   |              | A large bottle.
coffee                 | Coffee                     |  3.29 |    5 | drink   |              | From a small roaster.
cappuccino             | Cappuccino                 |  4.49 |  120 | drink   |              | With a thick foam.
hot-tea                | Hot Tea                    |  3.29 |    0 | drink   |              | Black, green or herbal.
milk                   | Milk                       |  2.79 |  130 | drink   |              | Cold.
orange-juice           | Orange Juice               |  3.99 |  110 | drink   |              | Pressed here.
strawberry-smoothie    | Strawberry Smoothie        |  5.49 |  260 | drink   | NI           | Strawberries, banana and yogurt.`,

  Cocktails: `
margarita              | Margarita                  | 10.99 |  230 | liquor  | GF           | Tequila, lime and orange liqueur.
martini                | Martini                    | 12.49 |  190 | liquor  |              | Gin or vodka. Olive or twist.
mojito                 | Mojito                     | 10.99 |  210 | liquor  |              | Rum, mint and lime.
old-fashioned          | Old Fashioned              | 12.49 |  180 | liquor  |              | Bourbon, bitters and orange.
mai-tai                | Mai Tai                    | 11.99 |  260 | liquor  | dine-in      | Two rums and almond.
pina-colada            | Piña Colada                | 11.49 |  420 | liquor  |              | Rum, coconut and pineapple.
aperitif-spritz        | Spritz                     | 10.49 |  170 | liquor  | NI           | Bitter orange and sparkling wine.`,

  Beer: `
beer                   | House Lager                |  6.49 |  150 | beer    |              | Light and cold.`,

  "Wine by the Glass": `
red-wine               | Red Wine                   |  9.99 |  150 | wine    |              | Ask which one is open today.
white-wine             | White Wine                 |  9.49 |  145 | wine    |              | Dry and crisp.
rose-wine              | Rosé                       |  9.49 |  145 | wine    |              | For a warm evening.
sparkling-wine         | Sparkling Wine             | 10.49 |  120 | wine    |              | By the flute.
sangria                | Sangria                    |  8.99 |  210 | wine    | GF           | With fruit, by the glass or to share.
wine-flight            | Wine Flight                | 14.99 |  290 | flight  | dine-in      | Three different glasses, side by side.
red-wine-bottle        | A Bottle of Red            | 36.00 |  620 | bottle  |              | From our cellar.
white-wine-bottle      | A Bottle of White          | 34.00 |  600 | bottle  |              | Chilled.`,

  Catering: `
pasta-tray             | Pasta Tray                 | 64.99 | 5200 | tray    | to-go, ahead | Serves 8 to 10.
salad-tray             | Salad Tray                 | 34.99 | 1600 | tray    | to-go        | Serves 8 to 10.
sandwich-platter       | Sandwich Platter           | 59.99 | 4800 | tray    | to-go, ahead | Twelve halves, four kinds.
dessert-tray           | Dessert Tray               | 44.99 | 4300 | tray    | to-go        | Small bites of our favorites.`,
};
