import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { FormField } from "../../parts/form-field";
import { useWineLocker } from "../../use-wine";
import { chooseEmail } from "./recipient";
import { RecipientHint } from "./recipient-hint";
import { StepTitle } from "./step-title";

/**
 * The input for the recipient's e-mail address. It is faded while the guest chooses a locker
 * instead.
 */
export const EmailSection = observer(function EmailSection({ onSubmit }: { onSubmit: () => void }) {
  const { wineLockerModel: model } = useWineLocker();
  const [isTouched, setIsTouched] = useState(false);
  const isActive = model.addRecipientActiveSection === "EMAIL";
  return (
    <Box opacity={isActive ? 1 : 0.3}>
      <StepTitle text="Select the Recipient" />
      <Box px={4}>
        <RecipientHint
          hint="you can let them know by email that a gift bottle from you will be awaiting them upon their next visit."
          start="If you’re not sure if your recipient has a Wine Locker at"
          text="Gift a bottle to anyone"
        />
        <Box bg="background.100" mt={2} px={3}>
          <FormField
            autoCapitalize="none"
            autoComplete="email"
            borderWidth={0}
            error={isTouched && isActive && model.errors.gifteeEmail}
            keyboardType="email-address"
            label="Enter recipient email"
            onChangeText={(text) => {
              setIsTouched(true);
              chooseEmail(model);
              model.gifteeEmail = text.trim();
            }}
            onPressIn={() => chooseEmail(model)}
            onSubmitEditing={onSubmit}
            showLabel={false}
            value={model.gifteeEmail ?? ""}
          />
        </Box>
      </Box>
    </Box>
  );
});
