import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import { useScrollIntoSight } from "vornix/features/menu/item-page/choices/use-scroll-into-sight";
import { Box } from "vornix/ui/elements/box";
import { Collapse } from "vornix/ui/elements/collapse";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { BreadPicture } from "./bread-picture";
import { breadSentence } from "./bread-sentence";
import { BreadSticksTable, BreadSticksTableFooter } from "./bread-sticks-table";
import { BreadSticksUpsellBanner } from "./bread-sticks-upsell";
import type { UpsellPlace } from "./upsell-place";
import { useBreadReport } from "./use-bread-report";
import { useBreadSticks } from "./use-bread-sticks";

interface BreadSticksBannerProps extends UpsellPlace {
  breadStickItems?: BreadSticksModel["breadStickItems"];
  totalBreadCount?: number;
}

/** Shows how much bread comes with an order, or offers to add some. */
export const BreadSticksBanner = observer(function BreadSticksBanner(
  props: BreadSticksBannerProps,
) {
  const { breadStickItems = [], totalBreadCount = 0, ...place } = props;
  const breadSticksModel = useBreadSticks();
  const report = useBreadReport(place.pageName);
  const [isOpen, setIsOpen] = useState(false);
  const [banner, scrollIntoSight] = useScrollIntoSight();
  if (!breadSticksModel.isBreadCountEnabled) return null;

  const product = breadSticksModel.brandSpecificProduct || "";
  if (!(totalBreadCount > 0)) return <BreadSticksUpsellBanner productType={product} {...place} />;
  const [before, after] = breadSentence(breadSticksModel.brandCode, totalBreadCount, product);
  const toggle = () => {
    setIsOpen(!isOpen);
    if (!isOpen) scrollIntoSight();
    report("BreadStickAccordionTrigger", `breadstickAccordion-${isOpen ? "close" : "open"}`);
  };
  return (
    <Box bg="mobileOrderDetailsBanner" ref={banner}>
      <Pressable
        alignItems="center"
        aria-expanded={isOpen}
        direction="row"
        minHeight="48px"
        onPress={toggle}
        px={4}
        space={3}
      >
        <BreadPicture />
        <Text color="role.heading" flex={1} variant="breadSticksBanner">
          {before}
          <Text variant="breadSticksBannerNumber">{totalBreadCount}</Text>
          {after}
        </Text>
        <ArrowIcon
          direction={isOpen ? "down" : "up"}
          height={14}
          stroke="breadSticksArrowColor"
          width={8}
        />
      </Pressable>
      <Collapse isOpen={isOpen}>
        <BreadSticksTable breadStickItems={breadStickItems} productType={product} />
        <BreadSticksTableFooter
          productType={product}
          totalBreadCount={totalBreadCount}
          {...place}
        />
      </Collapse>
    </Box>
  );
});
