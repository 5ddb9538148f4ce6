import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { StaticText } from "../view/guest/static-text";
import { ReserveNowBtn } from "./reserve-now-btn";

/** The bar with the reserve button. In wide windows it also has the terms. */
export function ReserveBar() {
  const isNarrow = useIsNarrow();
  return (
    <Box
      _web={{ position: "sticky" }}
      bg={isNarrow ? "reservationBg" : "role.card"}
      borderColor="#B2BCC3"
      borderTopWidth={1}
      bottom={0}
      px={4}
      py={3}
      zIndex={1}
    >
      {isNarrow ? (
        <ReserveNowBtn />
      ) : (
        <HStack alignItems="center" alignSelf="center" maxWidth="860px" space={8} width="100%">
          <Box flex={1}>
            <StaticText />
          </Box>
          <ReserveNowBtn />
        </HStack>
      )}
    </Box>
  );
}
