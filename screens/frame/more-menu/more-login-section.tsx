import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";

const createAccount = "CREATE ACCOUNT";
const logIn = "LOG IN";

/** Explains the benefits of an account, with buttons to create one or log in. */
export function MoreLoginSection() {
  const { user } = useStore();
  return (
    <VStack borderColor="role.line" borderTopWidth={1} px={4} py={4} space={4}>
      <Text fontSize={13} textAlign="center">
        {t("more.section.bottom.text", "Enjoy features like Reorder and Adding Favorite Locations")}
      </Text>
      <HStack space={3}>
        <Button
          accessibilityLabel={t(
            "accessibility.button.more_tab_login_menu_create_account_button",
            "create_account",
          )}
          flex={1}
          minHeight="44px"
          onPress={() => user.doLogin(true)}
          px={1}
          variant="outline"
        >
          {createAccount}
        </Button>
        <Button
          accessibilityLabel={t("accessibility.button.more_tab_login_menu_login_button", "login")}
          flex={1}
          minHeight="44px"
          onPress={useLogIn()}
          px={1}
        >
          {logIn}
        </Button>
      </HStack>
    </VStack>
  );
}
