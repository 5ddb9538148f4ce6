import type { ComponentType } from "react";
import { createRoot } from "react-dom/client";
import { FlatList } from "react-native";
import { ThemeRegistry } from "vornix/theme/theme-registry";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { type Dish, PlainRow, SharedRow } from "./rows";

const dishes = Array.from({ length: 300 }, (_, index) => ({
  name: `Dish number ${index}`,
  price: `$${index}.50`,
}));
const rows: Record<string, ComponentType<Dish>> = { shared: SharedRow, plain: PlainRow };

const root = createRoot(document.getElementById("root") as HTMLElement);
const nextFrame = () => new Promise(requestAnimationFrame);
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Two screens each time: a swipe so quick that the list can't prepare what comes. */
const step = 1700;

/** Scrolls through the whole list and gives the milliseconds of its longest frame. */
async function longestFrame(kind: string): Promise<number> {
  const Row = rows[kind];
  root.render(
    <ThemeProvider key={Math.random()} platform="ios" theme={ThemeRegistry.themePQ}>
      <FlatList
        data={dishes}
        keyExtractor={({ name }) => name}
        renderItem={({ item }) => <Row {...item} />}
        testID="list"
      />
    </ThemeProvider>,
  );
  await wait(500);
  const list = document.querySelector("[data-testid=list]") as HTMLElement;
  let longest = 0;
  await nextFrame();
  let last = performance.now();
  for (let place = 0; place < dishes.length * 120; place += step) {
    list.scrollTop = place;
    await nextFrame();
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest;
}

Object.assign(window, { longestFrame });
