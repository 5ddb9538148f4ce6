import type { ReactNode } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { ThemeRegistry } from "vornix/theme/theme-registry";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { median } from "../median.mjs";
import { KitCard } from "./kit-card";
import { PlainCard } from "./plain-card";

const dishes = Array.from({ length: 100 }, (_, index) => ({
  name: `Dish number ${index}`,
  price: `$${index}.50`,
}));

const kit = dishes.map((dish) => <KitCard key={dish.name} {...dish} />);
const plain = dishes.map((dish) => <PlainCard key={dish.name} {...dish} />);

const root = createRoot(document.getElementById("root") as HTMLElement);
const draw = (content: ReactNode) =>
  flushSync(() =>
    root.render(
      <ThemeProvider platform="ios" theme={ThemeRegistry.themePQ}>
        {content}
      </ThemeProvider>,
    ),
  );

/** Returns the milliseconds that React takes to mount the content, without layout and paint. */
function mount(content: ReactNode): number {
  draw(null);
  const start = performance.now();
  draw(content);
  return performance.now() - start;
}

/** Mounts the two kinds of cards in turns, so that other load on the machine affects both alike. */
function measure(runs: number) {
  const times = { kit: [] as number[], plain: [] as number[] };
  for (let run = -5; run < runs; run++) {
    const kitTime = mount(kit);
    const plainTime = mount(plain);
    if (run < 0) continue;
    times.kit.push(kitTime);
    times.plain.push(plainTime);
  }
  return { kit: median(times.kit), plain: median(times.plain) };
}

Object.assign(window, { measure });
draw([kit[0], plain[0]]);
