import { useStore } from "vornix/core/use-store";
import { getEnvProps } from "vornix/foundation/environment";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import type { HeaderFlags } from "./header-flags";

/** The place of the global banner and of the header that the flags choose. */
export function SiteHeader(_flags: HeaderFlags) {
  const { isMobile } = useStore();
  return (
    <HStack
      alignItems="center"
      bg="headerBackgroundTop"
      height={isMobile ? "77px" : "91px"}
      justifyContent="center"
    >
      <LinkComp href="/home">
        <Text color="pageHeaderText" fontSize={20}>
          {getEnvProps().APP_NAME}
        </Text>
      </LinkComp>
    </HStack>
  );
}
