import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { TimeCounter } from "./time-counter";

interface RefreshButtonProps {
  handleRefresh: () => void;
  isCheckSummaryLoading: boolean;
  /** True if the order refreshes automatically. */
  isCounterEnabled?: boolean;
  /** Stops the automatic refreshes, and hides their countdown. Defaults to true. */
  stopCounter?: boolean;
  /** The seconds between two automatic refreshes. */
  countThreshold: number;
}

/** Shows the countdown to the next automatic refresh, or a button that refreshes. */
export function RefreshButton(props: RefreshButtonProps) {
  const { handleRefresh, isCheckSummaryLoading: isLoading, isCounterEnabled = false } = props;
  const { stopCounter = true, countThreshold } = props;
  if (isCounterEnabled && stopCounter) return null;
  if (isCounterEnabled) {
    return (
      <Center minHeight="44px">
        {isLoading ? (
          <Spinner accessibilityLabel="Refreshing" color="themeGrey" size="sm" />
        ) : (
          <TimeCounter
            countThreshold={countThreshold}
            handler={handleRefresh}
            textVariant="orderStatusSubText"
          />
        )}
      </Center>
    );
  }
  return (
    <Center minHeight="44px">
      {isLoading ? (
        <Spinner accessibilityLabel="Refreshing" color="themeGrey" size="sm" />
      ) : (
        <TrackComp dataLinkInfo="orderStatusRefresh">
          <Pressable
            justifyContent="center"
            minHeight="44px"
            onPress={() => handleRefresh()}
            px={4}
          >
            <HStack alignItems="center" space={2}>
              <BrandIcon
                fill="refreshButtonColor"
                height={18}
                iconName="refresh-loader"
                width={18}
              />
              <Text variant="refreshButtonText">REFRESH</Text>
            </HStack>
          </Pressable>
        </TrackComp>
      )}
    </Center>
  );
}
