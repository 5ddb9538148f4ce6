import type { Root } from "./root";

/**
 * Page stores belong to a feature, and are created when a screen first needs them. Each feature
 * declares its store's type beside the class:
 *
 *     declare module "vornix/core/page-stores" {
 *       interface PageStores {
 *         restaurant: Restaurant;
 *       }
 *     }
 *
 * and adds its factory to the list in `features/page-stores.ts`.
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

/** A message for the home screen, from a restaurant or from the app's settings. */
export interface SystemAlert {
  appSystemAlertMessage?: string;
  appSystemAlertURL?: unknown;
}

/** A slot of the root store; null until a screen key creates the store. */
export type Slot<Name extends PageStoreName> = PageStores[Name] | null;

/** The screens that a store is created for. Stores read the flags that concern them. */
export interface StoreFlags {
  fromConfirmation?: boolean;
  fromRestDetails?: boolean;
  fromLocationSearch?: boolean;
  fromPrivateDining?: boolean;
  fromMyAccount?: boolean;
  fromEclub?: boolean;
  fromMenuList?: boolean;
  isTogo?: boolean;
  /** Set on the web site: the store doesn't wait for the menu, which most pages don't show. */
  opensBeforeMenu?: boolean;
}

interface StoreFactory<Created> {
  (root: Root, flags: StoreFlags): Created;
  /** Loads the store's code before it is created. Returns undefined if it is loaded already. */
  load?(): Promise<unknown> | undefined;
}

/** The factories by store. The app has none for the web site's pages, whose slots stay empty. */
export type StoreFactories = {
  [Name in PageStoreName]?: StoreFactory<NonNullable<Slot<Name>>>;
};

/**
 * Creates a factory whose code loads when the store's key is first requested.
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
