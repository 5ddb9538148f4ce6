/*
 * Draws placeholders for the togo and catering address pages from one shared outline. The two
 * shells differ in heading, side content and texture, and catering adds a third field. Neither
 * reads the delivery store here, so they don't depend on `useDelivery`, which throws without it.
 */
import type { ReactNode } from "react";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { VStack } from "vornix/ui/elements/stack";
import { brandName } from "vornix/widgets/brand/use-brand-name";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { InputWithPlaceholder } from "vornix/widgets/inputs/input-with-placeholder";
import { invisible } from "vornix/widgets/layout/invisible";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { CateringHead, RequiredNote, TogoHead } from "../view/address/address-heads";
import { AddressLayout } from "../view/address/address-layout";
import { DeliveryPromises } from "../view/address/delivery-promises";
import { LatestTime } from "./catering-tiles";
import { ChoiceField } from "./choice-field";

interface OutlineProps {
  head: ReactNode;
  aside: ReactNode;
  hasTexture?: boolean;
  /** More fields below the first two. */
  children?: ReactNode;
}

/**
 * The address page while the stores load. In narrow windows, invisible fields reserve the space of
 * the real ones.
 */
function Outline({ head, aside, hasTexture, children }: OutlineProps) {
  // Wide windows get just a spinner; the outline with its reserved fields is for narrow ones.
  if (!useIsNarrow()) return <LoadingSpinner />;
  return (
    <AddressLayout aside={aside} buttons={null} hasTexture={hasTexture}>
      {head}
      <VStack space={3} style={invisible}>
        <InputWithPlaceholder />
        <InputWithPlaceholder />
        {children}
      </VStack>
      <RequiredNote />
    </AddressLayout>
  );
}

/**
 * The brand name comes from the attributes passed in, which may be missing, partial or null.
 */
export const TogoShell = ({ attributes }: { attributes?: Partial<AppAttributes> | null }) => (
  <Outline aside={<DeliveryPromises brand={brandName(attributes)} />} head={<TogoHead />} />
);

/**
 * The aside is `LatestTime` and not `CateringTerms`, because the latter calls `useDelivery`. With
 * an empty option list, `ChoiceField` doesn't call `onChoose`, so the empty handler is enough.
 */
export const CateringShell = () => (
  <Outline aside={<LatestTime />} hasTexture head={<CateringHead />}>
    <ChoiceField label="" onChoose={() => {}} options={[]} value="" />
  </Outline>
);
