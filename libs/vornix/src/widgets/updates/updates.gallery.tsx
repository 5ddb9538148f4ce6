import { runInAction } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Root } from "vornix/core/root";
import { Stage } from "../../../../../gallery/stage";
import { NotifyAppUpdateModal } from "./notify-app-update-modal";

const offer = (updateMessage: string) => (store: Root) =>
  runInAction(() => {
    const rules = { notifyVersions: store.applicationVersion, updateMessage };
    const attributes = { mobileApp: { ios: rules, android: rules } };
    store.common._appAttributes = attributes as unknown as AppAttributes;
  });

export const Offer = () => (
  <Stage isScreen prepare={offer("Order faster, and find your favorites at a glance.")}>
    <NotifyAppUpdateModal />
  </Stage>
);

export const LongMessage = () => (
  <Stage isScreen prepare={offer("Schneller bestellen und Lieblingsgerichte finden. ".repeat(9))}>
    <NotifyAppUpdateModal />
  </Stage>
);
