import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useWaitlist } from "../../use-waitlist";
import { HowItWorksLink } from "./how-it-works-link";
import { PictureBanner } from "./picture-banner";

/** The offer to order ahead, for guests on the waitlist. */
export function OrderWhileYouWait({ onPress }: { onPress: () => void }) {
  const { joinWaitlistModel: model } = useWaitlist();
  return (
    <Box>
      <PictureBanner
        fill={{ base: "secondary.300", lg: "white" }}
        fileName="order-ahead-bg-img"
        label={
          <Text variant="jwcOrderWhileYouWaitText">
            {t("text.joinwaitlistconf.orderwhileyouwait", "DINE-IN PRE-ORDER")}
          </Text>
        }
        onPress={onPress}
        text={
          <Text maxWidth={{ base: "230px", md: "480px" }} variant="jwcOrderAheadText">
            {t("text.joinwaitlistconf.orderaheadsavetime", " ORDER AHEAD AND SAVE TIME!").trim()}
          </Text>
        }
        trackedAs="order ahead cta"
        variant="jwcPreOrderBtn"
      />
      <HowItWorksLink
        onPress={() => {
          model.isHowItWoksModalOpen = true;
        }}
      />
    </Box>
  );
}
