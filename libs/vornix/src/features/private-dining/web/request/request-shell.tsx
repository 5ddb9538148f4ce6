import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { PrivateDiningRequestFormTabs as Step } from "vornix/foundation/restaurant-constants";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { invisible } from "vornix/widgets/layout/invisible";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { ChoiceShell } from "../location/choice-shell";
import { CoverOf } from "../page-background";
import { FooterBar } from "./footer/footer-bar";
import { PrivacyText } from "./footer/privacy-text";
import { RequestHead } from "./request-head";

/**
 * Computed once for the module, as it depends on no state: the first step is active and enabled,
 * the others are disabled, and none is completed.
 */
const tabs = Object.values(Step).map((step) => {
  const isFirst = step === Step.EventDetails;
  return { enableForm: isFirst, isActive: isFirst, isCompleted: false, step };
});

interface RequestShellProps {
  /**
   * May be missing. A date interval in it makes the room for the first field 110px high instead of
   * 82px, which leaves 28px for a notice.
   */
  attributes?: Partial<AppAttributes> | null;
  /**
   * If false, the list of restaurants is shown as well, and the space for the location loses its
   * minimum height of 88px.
   */
  hasRestaurant: boolean;
  /** The restaurants with private rooms, for guests without a restaurant. */
  restaurants?: readonly RestaurantRecord[];
}

/** The shell of the request page. Renders without stores. */
export function RequestShell(props: RequestShellProps) {
  const { attributes, hasRestaurant, restaurants } = props;
  // Wide screens get a spinner instead, so the sizes below only have to match the narrow layout.
  if (!useIsNarrow()) return <LoadingSpinner />;
  return (
    <>
      <VStack bg="pdMobilePageBg" flex={1}>
        <CoverOf brand={attributes?.currentConceptCode} />
        <Box flex={1}>
          <Box variant="pd_makeRequest_container">
            <RequestHead tabs={tabs} />
            <Box bg="pdRequestFormBG" px={5} py={6}>
              <FormRoom
                hasNotice={Boolean(attributes?.privateDineDateInterval)}
                hasRestaurant={hasRestaurant}
              />
            </Box>
          </Box>
          <Box p={5}>
            <PrivacyText />
          </Box>
        </Box>
        <FooterBar>
          <Button style={invisible} variant="pd_requestForm_Footer_cancalCTA">
            CANCEL
          </Button>
        </FooterBar>
      </VStack>
      {hasRestaurant ? null : <ChoiceShell restaurants={restaurants} />}
    </>
  );
}

/** Empty space, about as high as the first step's form. */
const FormRoom = ({ hasNotice, hasRestaurant }: { hasNotice: boolean; hasRestaurant: boolean }) => (
  <VStack space={5} style={invisible}>
    <Box minH={hasRestaurant ? "88px" : undefined} pb={1}>
      <Text variant="pd_request_eventDetails_locationTitle">No Location Selected</Text>
    </Box>
    <VStack space={3}>
      <Box height={hasNotice ? "110px" : "82px"} />
      <Box height="82px" />
      <Box height="82px" />
      <Box height="82px" />
    </VStack>
    <Box height="44px" />
  </VStack>
);
