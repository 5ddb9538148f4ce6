import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { useStore } from "vornix/core/use-store";
import { removeSpecialCharactersFormName } from "vornix/foundation/names";
import { Box } from "vornix/ui/elements/box";
import { Stack } from "vornix/ui/elements/stack";
import { EclubInput } from "./eclub-input";

export const ContactFields = observer(function ContactFields() {
  const { platformUtil, user } = useStore();
  const { joinEclubModel: form } = user;
  const errors = form.isSubmitClicked > 0 ? form.errors : {};
  const hasStarted = useRef(false);
  const reportStart = () => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    const formType = form.isFromAppPunchout ? "eclub_punchout_App" : "eclub";
    platformUtil.dispatchEvent("AnalyticsEvent", "Form Start", { formType });
  };
  return (
    <Box gap={6} onFocus={reportStart} ref={useScrollToFields()}>
      <Row>
        <EclubInput
          error={errors.firstName}
          label="First Name*"
          maxLength={30}
          onChangeText={(text) => {
            form.firstName = removeSpecialCharactersFormName(text);
          }}
          value={form.firstName}
        />
        <EclubInput
          error={errors.lastName}
          label="Last Name*"
          maxLength={30}
          onChangeText={(text) => {
            form.lastName = removeSpecialCharactersFormName(text);
          }}
          value={form.lastName}
        />
      </Row>
      <Row>
        <EclubInput
          error={errors.email}
          inputMode="email"
          label="Email*"
          maxLength={40}
          onChangeText={(text) => {
            form.email = text;
          }}
          value={form.email}
        />
        <EclubInput
          error={errors.zipCode}
          label="Zip Code*"
          onChangeText={(text) => {
            form.zipCode = text;
          }}
          value={form.zipCode}
        />
      </Row>
    </Box>
  );
});

const Row = ({ children }: { children: React.ReactNode }) => (
  <Stack direction={{ base: "column", md: "row" }} space={{ base: 6, md: 10 }}>
    {children}
  </Stack>
);

/**
 * If the form is invalid, scrolls to its first field when the page opens and after each submission.
 * After a submission, also focuses the first invalid field.
 */
function useScrollToFields() {
  const { joinEclubModel: form } = useStore().user;
  const { isSubmitClicked: presses } = form;
  const view = useRef<View>(null);
  useEffect(() => {
    if (form.isValid) return;
    const fields = view.current as unknown as HTMLElement;
    fields.querySelector("input")?.scrollIntoView({ behavior: "smooth", block: "center" });
    if (presses === 0) return;
    fields.querySelector<HTMLElement>("[aria-invalid=true]")?.focus({ preventScroll: true });
  }, [form, presses]);
  return view;
}
