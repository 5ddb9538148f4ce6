/*
 * Wraps a view in the gallery's stage and gives its store a delivery with the brand's attributes,
 * so that delivery views find the state they read.
 */
import { runInAction } from "mobx";
import type { ReactNode } from "react";
import { initi18n } from "vornix/foundation/texts";
import { brand, Stage } from "../../../../../../../gallery/stage";
import appConfigData from "../../../../../../../sandbox/domains/texts.json";
import { brands } from "../../../../../../../sandbox/world/brands";
import { Delivery } from "../../delivery";

// Runs once, when the module is first imported, and isn't awaited.
void initi18n({ appConfigData });

interface DeliveryStageProps {
  children: ReactNode;
  prepare?: (delivery: Delivery) => void;
}

/** The gallery's stage with a delivery store for to-go orders. */
export const DeliveryStage = ({ children, prepare }: DeliveryStageProps) => (
  <Stage
    isScreen
    prepare={(store) =>
      runInAction(() => {
        const concept = { conceptCode: brand, conceptCodeDesc: brands[brand as "PQ"].name };
        const attributes = { currentConceptCode: brand, concept, configs: {} };
        // The common store and the delivery's model get the same object, so both describe one
        // brand.
        store.common._appAttributes = attributes as never;
        const delivery = new Delivery(store, true);
        store.delivery = delivery;
        delivery.deliveryModel.setAppAttributes(attributes as never);
        // Runs last, so a caller can override what was set above.
        prepare?.(delivery);
      })
    }
  >
    {children}
  </Stage>
);
