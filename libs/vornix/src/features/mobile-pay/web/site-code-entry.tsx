import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useMobilePay } from "../use-mobile-pay";
import { CodeError, CodeField, submitCode } from "../view/code-entry/code-field";
import { CodePicture } from "./code-picture";

export const SiteCodeEntry = observer(function SiteCodeEntry() {
  const { isBusy } = useStore().network;
  const store = useMobilePay();
  return (
    <>
      <CodePicture />
      <VStack
        alignSelf="center"
        maxWidth={{ base: "290px", md: "530px" }}
        pt={8}
        space={3}
        width="100%"
      >
        <Box borderColor="themeTextFieldBoundary" borderWidth={1} pt={2} px={3}>
          <CodeField height="48px" textAlign="center" />
        </Box>
        <CodeError />
        <Pressable
          aria-busy={isBusy}
          aria-label="PAY"
          justifyContent="center"
          minH="48px"
          onPress={() => void submitCode(store)}
          radiusValue={5}
          role="button"
          variant="mpPayCTA"
        >
          {isBusy ? <Spinner color="white" size="sm" /> : <Text variant="mpPayCTAText">PAY</Text>}
        </Pressable>
      </VStack>
    </>
  );
});
