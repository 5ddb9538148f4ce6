import { runInAction } from "mobx";
import type { ReactNode } from "react";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { UserProfile } from "vornix/api/types/user-types";
import type { Root } from "vornix/core/root";
import { brands, toConceptCode } from "../../../environment/brands";
import { brand, Stage } from "../../../gallery/stage";

const guest = { firstName: "Ana", lastName: "Brook", login: "ana@example.com" };

const attributes = {
  currentConceptCode: brand,
  concept: { conceptCode: brand, conceptCodeDesc: brands[toConceptCode(brand)].name },
  configs: { reservationEnabled: "true", showPrivateDining: "true" },
  isWebaheadEnabled: true,
  cateringDeliveryEnabled: true,
  isAppMobilePayEnabled: true,
};

export interface FrameStageProps {
  children: ReactNode;
  isSignedIn?: boolean;
  itemsInCart?: number;
}

/**
 * The gallery's stage with the store data that headers, tabs and menus read: app attributes, guest
 * and cart.
 */
export function FrameStage({ children, isSignedIn = false, itemsInCart = 0 }: FrameStageProps) {
  const prepare = (store: Root) =>
    runInAction(() => {
      store.common._appAttributes = attributes as unknown as AppAttributes;
      store.menuList = {
        cartModel: { noOfCartItems: itemsInCart },
        menuDetailModel: {},
      } as Root["menuList"];
      if (!isSignedIn) return;
      store.user.userProfile = guest as UserProfile;
      Object.defineProperty(store.user, "isLoggedIn", { get: () => true });
    });
  return (
    <Stage isScreen prepare={prepare}>
      {children}
    </Stage>
  );
}
