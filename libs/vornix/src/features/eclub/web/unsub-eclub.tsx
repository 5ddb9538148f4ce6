import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Divider } from "vornix/ui/elements/divider";
import { Stack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { invisible } from "vornix/widgets/layout/invisible";
import { Building } from "./building";
import { EclubInput } from "./form/eclub-input";

/** The page for leaving the eClub. */
export const UnsubElub = observer(function UnsubElub() {
  const { hasUnsubscribedSuccessfully: hasLeft } = useStore().user.joinEclubModel;
  return (
    <UnsubscribeOutline hasLeft={hasLeft}>
      {hasLeft ? null : <UnsubscribeForm />}
    </UnsubscribeOutline>
  );
});

/**
 * The page before the stores have loaded. The invisible form takes up the space of the real one.
 */
export const UnsubscribeShell = () => (
  <UnsubscribeOutline>
    <Box style={invisible}>
      <UnsubscribeFields email="" onChange={() => {}} onSubmit={() => {}} />
    </Box>
  </UnsubscribeOutline>
);

interface OutlineProps {
  hasLeft?: boolean;
  children: ReactNode;
}

function UnsubscribeOutline({ hasLeft, children }: OutlineProps) {
  const isNarrow = useIsNarrow();
  return (
    <>
      <Box flex={1} justifyContent="center" pb={{ base: "200px", md: 10 }} pt={10}>
        <Building height={isNarrow ? "200px" : undefined} />
        <Box variant="eClubUnsubscribeContainer">
          <Text aria-level={1} color="role.heading" fontSize={24} lineHeight={8} role="heading">
            {t("text.eclub.unsubscribe_newsletter_heading", "Newsletter Unsubscribe")}
          </Text>
          <Divider bg="themeSectionSeparator" />
          <Text accessibilityLiveRegion="polite" color="role.body" fontSize={16} lineHeight={6}>
            {hasLeft
              ? t(
                  "text.eclub.unsubscribe_confirmation_description",
                  "We're sorry to see you go. The email you entered will be removed from our list within 10 days.",
                )
              : t(
                  "text.eclub.unsubscribe_newsletter_description",
                  "We're sorry to see you go. The email address you submit will be removed from our list within 10 business days.",
                )}
          </Text>
          {children}
        </Box>
      </Box>
      <BrandFooter />
    </>
  );
}

const UnsubscribeForm = observer(function UnsubscribeForm() {
  const { user } = useStore();
  const { joinEclubModel: form } = user;
  return (
    <UnsubscribeFields
      email={form.unsubEmail}
      error={form.isUnsubscribeSubmitClicked > 0 && form.unsubErrors.unsubEmail}
      onChange={(text) => {
        form.unsubEmail = text;
      }}
      onSubmit={() => user.handleUnsubscribeSubmit()}
    />
  );
});

interface FieldsProps {
  email: string;
  error?: string | false;
  onChange: (text: string) => void;
  onSubmit: () => void;
}

const UnsubscribeFields = ({ email, error, onChange, onSubmit }: FieldsProps) => (
  <Stack variant="EClubUnsubscribeFormContainer">
    <EclubInput
      error={error}
      inputMode="email"
      label="Email*"
      maxLength={40}
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
      value={email}
    />
    <Button
      _text={{ textTransform: "uppercase" }}
      onPress={onSubmit}
      variant="EClubUnsubscribeSubmitButton"
    >
      {t("text.eclub.unsubscribe_newsletter_submit_button_label", "Submit Email")}
    </Button>
  </Stack>
);
