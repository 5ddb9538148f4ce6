import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { Box } from "vornix/ui/elements/box";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { AuthButton } from "./auth-button";
import { AuthPage } from "./auth-page";
import { EmailField } from "./email-field";

/** Requests a mail with a link to choose a new password. */
export const ForgotPassword = observer(function ForgotPassword({ onSent }: { onSent: () => void }) {
  const { user } = useStore();
  const { userProfileModel: model } = user;
  const error = model.errors.resetPasswordEmailAddress;
  const { isBusy, once } = useSubmitLock();
  const [isTouched, setIsTouched] = useState(false);
  const [wasSent, setWasSent] = useState(false);
  const [failure, setFailure] = useState("");

  async function send() {
    const [refusal] = await handle(user.resetPasswordRequest());
    setWasSent(true);
    setFailure(refusal?.message ?? "");
    if (!refusal) onSent();
  }
  return (
    <AuthPage
      failure={failure}
      text={wasSent ? undefined : "Enter your email to reset your password."}
      title="Forgot Password?"
    >
      <EmailField
        error={isTouched && error}
        onChangeText={(email) => {
          setIsTouched(true);
          model.resetPasswordEmailAddress = email;
        }}
        returnKeyType="go"
        value={model.resetPasswordEmailAddress}
      />
      <Box mt={8}>
        <AuthButton
          isBusy={isBusy}
          isDisabled={Boolean(error)}
          label="Send"
          onPress={() => once(send)}
        />
      </Box>
    </AuthPage>
  );
});
