import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { ScrollView } from "react-native";
import { ThemeRegistry } from "vornix/theme/theme-registry";
import { FlatList } from "vornix/ui/elements/flat-list";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { KitCard } from "../elements/kit-card";
import { PlainCard } from "../elements/plain-card";

const dishes = Array.from({ length: 300 }, (_, index) => ({
  name: `Dish number ${index}`,
  price: `$${index}.50`,
}));

const lists = {
  kit: (
    <FlatList
      key="kit"
      data={dishes}
      keyExtractor={(dish) => dish.name}
      renderItem={({ item }) => <KitCard {...item} />}
      testID="list"
    />
  ),
  plain: (
    <ScrollView key="plain" testID="list">
      {dishes.map((dish) => (
        <PlainCard key={dish.name} {...dish} />
      ))}
    </ScrollView>
  ),
};

const root = createRoot(document.getElementById("root") as HTMLElement);
const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Points in a frame: a brisk swipe through some sixty cards. */
const speed = 40;
const frames = 150;

/** Draws a list afresh and scrolls it; the milliseconds between the two frames furthest apart. */
async function longestFrame(name: keyof typeof lists): Promise<number> {
  flushSync(() =>
    root.render(
      <ThemeProvider platform="ios" theme={ThemeRegistry.themePQ}>
        {lists[name]}
      </ThemeProvider>,
    ),
  );
  await pause(500);
  const list = document.querySelector("[data-testid=list]") as HTMLElement;
  let longest = 0;
  let last = await nextFrame();
  for (let frame = 0; frame < frames; frame++) {
    list.scrollTop += speed;
    const now = await nextFrame();
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest;
}

Object.assign(window, { longestFrame });
