import "../preview/drag-to-scroll";
import "../preview/environment";
import { type ComponentType, createElement } from "react";
import { createRoot } from "react-dom/client";

/*
 * Shows the components that a `*.gallery.tsx` file exports, for example with
 * `?show=ui/elements/elements&brand=DZ`. `&piece=Lists` shows only one of them. Without `show`,
 * lists all files.
 */
const files = import.meta.glob<Record<string, ComponentType>>([
  "../libs/**/*.gallery.tsx",
  "../{components,screens,navigation}/**/*.gallery.tsx",
]);

const query = new URLSearchParams(location.search);
const wanted = query.get("show") ?? "";
const names = Object.keys(files);
const found = names.find((name) => name.endsWith(`/${wanted}.gallery.tsx`));

const root = createRoot(document.getElementById("root") as HTMLElement);

if (found) {
  const piece = query.get("piece");
  const pieces = Object.entries(await files[found]()).filter(([name]) => !piece || name === piece);
  root.render(pieces.map(([name, component]) => createElement(component, { key: name })));
} else {
  const shown = names.map((name) => name.slice("../".length, -".gallery.tsx".length));
  root.render(
    <ul>
      {shown.map((name) => (
        <li key={name}>
          <a href={`?show=${name}`}>{name}</a>
        </li>
      ))}
    </ul>,
  );
}
