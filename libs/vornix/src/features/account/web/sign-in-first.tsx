import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";

/** Stands for the account until it is known whose it is. */
export function SignInFirst() {
  const { user } = useStore();
  return (
    <>
      <Center flex={1} px={6} py={16} space={5}>
        <Text aria-level={1} role="heading" variant="myAccountContainerTitle">
          {t("text.myAccount.header", "My Account")}
        </Text>
        <Text color="role.body" fontSize={16} textAlign="center">
          {"Please sign in to see your account."}
        </Text>
        <Button minW="200px" onPress={() => void user.doLogin()} variant="exploreCreateAccountBtn">
          {"LOG IN"}
        </Button>
        <Button minW="200px" onPress={() => void user.doLogin(true)} variant="exploreMenuButton">
          {"CREATE ACCOUNT"}
        </Button>
      </Center>
      <BrandFooter />
    </>
  );
}
