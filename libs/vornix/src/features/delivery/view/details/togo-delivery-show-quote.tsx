/*
 * Renders the panel with the courier's estimate: a title, the arrival time, a note on how it may
 * vary and optional marketing markup. The component observes the delivery's model but draws the
 * time from a local copy, which outlives the model's value. The title depends on the demand flag
 * of that copy and on the opening-hour flags of the delivery store.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { Delivery } from "../../delivery";
import { ground } from "../ground";
import { useDelivery } from "../use-delivery";

/**
 * Picks the title in two steps. Without high demand it's the usual one, whatever the hours are.
 * With high demand, a restaurant before or after its hours gets the closed text, and otherwise the
 * high-demand text. For example, `isAfterHours` true with `isDemandHigh` undefined still gives the
 * usual title.
 */
function titleOf({ isEarlyHours, isAfterHours }: Delivery, isDemandHigh?: boolean) {
  const usual = t("togo.deliveryShowQuote.title", "Great news!");
  if (!isDemandHigh) return usual;
  const text =
    isEarlyHours || isAfterHours
      ? t(
          "togo.deliveryShowQuote.restaurantClosedText",
          "The restaurant is currently closed. You can continue placing your order...",
        )
      : t(
          "togo.deliveryShowQuote.highDemandText",
          "Due to high demand, your estimated arrival time is higher than expected.",
        );
  // An empty text for the special case falls back to the usual title.
  return text || usual;
}

/** Joins the last two words, so that the last one never wraps alone. */
const joinLastWords = (text: string) => text.trim().replace(/ (?=\S+$)/, "\u00a0");

/** Shows when the courier would arrive. */
export const TogoDeliveryShowQuote = observer(function TogoDeliveryShowQuote() {
  const delivery = useDelivery();
  const { timeEstimate, showDeliveryTextureBg } = delivery.deliveryModel;
  // Switching to pickup removes the quote while the page still shows it, so keep the last estimate.
  const [estimate, setEstimate] = useState(timeEstimate);
  // React allows a component to set its own state while rendering, and renders it again at once
  // with the new value. The comparison stops this from looping, and the first check keeps the old
  // estimate when the model no longer has one.
  if (timeEstimate && timeEstimate !== estimate) setEstimate(timeEstimate);
  // Undefined until there's a first estimate, which `titleOf` treats like normal demand.
  const isDemandHigh = estimate?.deliveryHighDemandThresholdExceeded;
  // An empty text leaves out the HTML block at the end of the panel.
  const marketing = t("togo.deliveryShowQuote.marketingText", "");

  return (
    <Box bg="background.100" flex={{ md: 1 }} justifyContent="center">
      {showDeliveryTextureBg && (
        <BrandImage alt="" fileName="bg-texture" resizeMode="repeat" style={ground} />
      )}
      <VStack alignItems="center" px={6} py={7} space={2}>
        <BrandIcon alt="time" height={72} iconName="delivery-success" width={72} />
        <Text
          fontSize={isDemandHigh ? 20 : undefined}
          role="heading"
          variant="deliveryShowQuoteText"
        >
          {titleOf(delivery, isDemandHigh)}
        </Text>
        <Text variant="togoDeliveryEstimateText">
          {joinLastWords(
            t(
              "togo.deliveryShowQuote.text1",
              "We can deliver your order in an estimated arrival of ",
            ),
          )}
        </Text>
        <Text variant="deliveryAccentTimeEstimateText">{estimate?.message}</Text>
        <Text variant="togoDeliveryEstimateText">
          {t(
            "togo.deliveryShowQuote.text2",
            " from when order is placed. Time may vary from items selected and courier availability.",
          ).trim()}
        </Text>
        {marketing ? <HtmlComp baseStyle={{ textAlign: "center" }} innerHtml={marketing} /> : null}
      </VStack>
    </Box>
  );
});
