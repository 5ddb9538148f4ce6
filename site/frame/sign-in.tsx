import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Button } from "vornix/ui/elements/button";
import { VStack } from "vornix/ui/elements/stack";
import { LoginPopup } from "vornix/widgets/dialogs/login-popup";

export function SignIn() {
  const { user } = useStore();
  return (
    <LoginPopup>
      <VStack space={3}>
        <Button bg="primary.100" onPress={() => inBackground(user.doLogin())}>
          Log in
        </Button>
        <Button
          _text={{ color: "primary.100" }}
          borderColor="primary.100"
          onPress={() => inBackground(user.doLogin(true))}
          variant="outline"
        >
          Create account
        </Button>
      </VStack>
    </LoginPopup>
  );
}
