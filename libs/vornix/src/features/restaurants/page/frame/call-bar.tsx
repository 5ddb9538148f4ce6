import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { PageBar } from "./page-bar";

export function CallBar({ phone }: { phone: string }) {
  const { platformUtil } = useStore();
  return (
    <PageBar>
      <HStack alignItems="center" justifyContent="space-between" space={4}>
        <Text color="primary.100" flex={1} fontSize={14}>
          {t(
            "text.location_search_restaurant_togo_off",
            "Please call the restaurant to place an order.",
          )}
        </Text>
        <TrackComp dataLinkInfo="call rdp cta">
          <Button
            _text={{ color: "restCallNowCTATextColor" }}
            bg="secondary.300"
            onPress={() => void platformUtil.openLink(`tel:${phone}`)}
            px={4}
            radiusValue={8}
            variant="borderRadiusValue"
          >
            Call Now
          </Button>
        </TrackComp>
      </HStack>
    </PageBar>
  );
}
