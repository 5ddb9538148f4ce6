import type { Root } from "./root";

/**
 * The stores that belong to a feature and are created when one of its screens is first needed.
 * Each feature adds its store's type here, beside the class:
 *
 *     declare module "vornix/core/page-stores" {
 *       interface PageStores {
 *         restaurant: Restaurant;
 *       }
 *     }
 *
 * and its way of being made to the list in `features/page-stores.ts`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface PageStores {}

export const pageStoreNames = [
  "restaurant",
  "delivery",
  "menuList",
  "orderPayment",
  "checkout",
  "gcCheckout",
  "curbside",
  "orderConfirmation",
  "dineInOrder",
  "orderStatus",
  "mobilePay",
  "payNow",
  "joinWaitlist",
  "waitListVisibility",
  "reservation",
  "privateDining",
  "wineList",
  "wineLocker",
  "contactUs",
  "receiptPortal",
  "liveMusic",
  "happyHour",
] as const;

export type PageStoreName = (typeof pageStoreNames)[number];

/** A message for the home screen, which a restaurant or the whole app may have. */
export interface SystemAlert {
  appSystemAlertMessage?: string;
  appSystemAlertURL?: unknown;
}

/** What a slot of the root store holds: nothing until a screen key creates its store. */
export type Slot<Name extends PageStoreName> = PageStores[Name] | null;

/** The screen family that a store is made for; stores read the flags that concern them. */
export interface StoreFlags {
  fromConfirmation?: boolean;
  fromRestDetails?: boolean;
  fromLocationSearch?: boolean;
  fromPrivateDining?: boolean;
  fromMyAccount?: boolean;
  fromEclub?: boolean;
  fromMenuList?: boolean;
  isTogo?: boolean;
  /** Its pages don't wait for the default menu, which most of them don't show. */
  opensBeforeMenu?: boolean;
}

interface StoreFactory<Created> {
  (root: Root, flags: StoreFlags): Created;
  /** Brings the store's code, which the root store waits for; nothing when it is there. */
  load?(): Promise<unknown> | undefined;
}

/** How each store is made. The app has none for pages of the web site, whose slots stay empty. */
export type StoreFactories = {
  [Name in PageStoreName]?: StoreFactory<NonNullable<Slot<Name>>>;
};

/**
 * For stores that no screen needs at the start: their code loads when their key is first asked for.
 *
 *     checkout: lazyStore(
 *       () => import("./checkout/checkout"),
 *       ({ Checkout }, root) => new Checkout(root),
 *     ),
 */
export function lazyStore<Module, Created>(
  importModule: () => Promise<Module>,
  create: (module: Module, root: Root, flags: StoreFlags) => Created,
): StoreFactory<Created> {
  let module: Module | undefined;
  const load = async () => {
    module = await importModule();
  };
  return Object.assign(
    (root: Root, flags: StoreFlags) => {
      if (!module) throw new Error("The store's code has not been loaded");
      return create(module, root, flags);
    },
    { load: () => (module ? undefined : load()) },
  );
}
