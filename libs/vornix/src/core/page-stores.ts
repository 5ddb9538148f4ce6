import type { Root } from "./root";

/**
 * The types of the stores that belong to features. Each is declared beside its class:
 *
 *     declare module "vornix/core/page-stores" {
 *       interface PageStores {
 *         restaurant: Restaurant;
 *       }
 *     }
 *
 * A new store also needs a factory, like those in `features/page-stores.ts`.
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

/** A message for the home screen. */
export interface SystemAlert {
  appSystemAlertMessage?: string;
  appSystemAlertURL?: unknown;
}

/** A slot of the root store. Null while the store doesn't exist. */
export type Slot<Name extends PageStoreName> = PageStores[Name] | null;

/** Options for a new store. Most name the screen that needs the store. */
export interface StoreFlags {
  fromConfirmation?: boolean;
  fromRestDetails?: boolean;
  fromLocationSearch?: boolean;
  fromPrivateDining?: boolean;
  fromMyAccount?: boolean;
  fromEclub?: boolean;
  fromMenuList?: boolean;
  isTogo?: boolean;
  /** Lets the menu load in the background, without a spinner. */
  opensBeforeMenu?: boolean;
}

interface StoreFactory<Created> {
  (root: Root, flags: StoreFlags): Created;
  /** Loads the store's code. Returns undefined if it is loaded already. */
  load?(): Promise<unknown> | undefined;
}

/** The phone app has no factories for stores that only the web site uses. */
export type StoreFactories = {
  [Name in PageStoreName]?: StoreFactory<NonNullable<Slot<Name>>>;
};

/**
 * Creates the factory of a store whose code loads on demand.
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
