import type { ReactElement } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { FlatList } from "react-native";
import { MenuListing } from "vornix/features/menu/browse/listing/menu-listing";
import { MenuRowView } from "vornix/features/menu/browse/listing/menu-row-view";
import type { MenuRow } from "vornix/features/menu/browse/listing/menu-rows";
import { useMenuRows } from "vornix/features/menu/browse/listing/use-menu-rows";
import { MenuScene } from "./scene";
import { watchCards } from "./watch-cards";

const drawRow = ({ item }: { item: MenuRow }) => <MenuRowView row={item} />;

const PlainMenu = () => (
  <FlatList data={useMenuRows()} keyExtractor={({ key }) => key} renderItem={drawRow} />
);

const lists: Record<string, ReactElement> = { menu: <MenuListing />, plain: <PlainMenu /> };

const root = createRoot(document.getElementById("root") as HTMLElement);
const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Unmounts the old menu, and mounts a new one. */
async function openMenu(name: string) {
  flushSync(() => root.render(null));
  flushSync(() => root.render(<MenuScene key={name}>{lists[name]}</MenuScene>));
  await pause(1_000);
}

Object.assign(window, { openMenu, watchCards });
