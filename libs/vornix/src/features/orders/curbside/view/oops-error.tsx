import { useStore } from "vornix/core/use-store";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** Shown if the order or its restaurant can't be loaded. */
export function OopsError() {
  const { platformUtil } = useStore();
  return (
    <Center bg="role.card" flex={1} px={6} space={5}>
      <BrandIcon fill="secondary.300" height={56} iconName="exclamation-circle" width={56} />
      <VStack alignItems="center" space={1}>
        <Text color="role.heading" fontSize={18} role="heading" textAlign="center">
          Oops! Something went wrong...
        </Text>
        <Text color="role.muted" textAlign="center">
          Unable to process the request.
        </Text>
      </VStack>
      <Button
        _text={{ textTransform: "uppercase" }}
        alignSelf="stretch"
        onPress={() => platformUtil.navigateToRoute("/home")}
      >
        Go To Home
      </Button>
    </Center>
  );
}
