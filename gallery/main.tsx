import { type ComponentType, createElement } from "react";
import { createRoot } from "react-dom/client";
import { Text, View } from "react-native";

/**
 * Shows one `*.gallery.tsx` file at a time: `?show=ui/button&brand=DZ`.
 * Each such file stands beside what it shows and exports its pieces as components.
 */
const files = import.meta.glob<Record<string, ComponentType>>([
  "../libs/**/*.gallery.tsx",
  "../{components,screens,common,navigation}/**/*.gallery.tsx",
]);

const query = new URLSearchParams(location.search);
const wanted = query.get("show") ?? "";
const names = Object.keys(files);
const found = names.find((name) => name.endsWith(`/${wanted}.gallery.tsx`));

const root = createRoot(document.getElementById("root") as HTMLElement);

if (found) {
  const pieces = await files[found]();
  root.render(Object.values(pieces).map((piece, index) => createElement(piece, { key: index })));
} else {
  root.render(
    <View>
      {names.map((name) => (
        <Text key={name}>{name}</Text>
      ))}
    </View>,
  );
}
