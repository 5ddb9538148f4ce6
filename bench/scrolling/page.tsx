/*
 * Offers two lists of the same 300 dishes by the names that `compareLists` uses. `own` passes them
 * to the kit's `FlatList`, which draws kit cards, while `plain` maps them to plain cards in a
 * `ScrollView`, so that one has no lazy rendering.
 */
import type { ReactElement } from "react";
import { ScrollView } from "react-native";
import { ThemeRegistry } from "vornix/theme/theme-registry";
import { FlatList } from "vornix/ui/elements/flat-list";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { KitCard } from "../elements/kit-card";
import { PlainCard } from "../elements/plain-card";
import { offerLists } from "./scroll-lists";

/**
 * The index makes each name unique, which matters because both lists use it as the key.
 */
const dishes = Array.from({ length: 300 }, (_, index) => ({
  name: `Dish number ${index}`,
  price: `$${index}.50`,
}));

const lists: Record<string, ReactElement> = {
  own: (
    <FlatList
      data={dishes}
      keyExtractor={(dish) => dish.name}
      renderItem={({ item }) => <KitCard {...item} />}
    />
  ),
  plain: (
    <ScrollView>
      {dishes.map((dish) => (
        <PlainCard key={dish.name} {...dish} />
      ))}
    </ScrollView>
  ),
};

offerLists((name) => (
  <ThemeProvider platform="ios" theme={ThemeRegistry.themePQ}>
    {lists[name]}
  </ThemeProvider>
));
