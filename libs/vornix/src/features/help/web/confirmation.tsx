import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { KVConfirmation } from "vornix/widgets/kv/kv-confirmation";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";
import { ctaLinkInfo } from "./cta-link-info";
import { useHelpPage } from "./use-help-page";

const keys = "text.contactus_label_messages";

/** Confirms that a message was sent, or else redirects to the contact form. */
export const Confirmation = observer(function Confirmation() {
  const store = useHelpPage("help contact-us confirmation");
  const { replace } = useRouter();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, when the page opens
  useEffect(() => {
    if (!store.showConfirmationPage) replace("/help/contact-us");
    return () => {
      store.showConfirmationPage = false;
    };
  }, []);
  return store.showConfirmationPage ? <Thanks /> : null;
});

const Thanks = () => (
  <KVConfirmation name="contactus-confirmation">
    <KVText.Heading1 i18nKey={`${keys}.contactus_thankyou_text`} textAlign="center">
      Thank you!
    </KVText.Heading1>
    <KVSpacer size="sm" />
    <KVText.TextLDark i18nKey={`${keys}.contactus_thankyou_message`} textAlign="center">
      Thank you for your feedback! We personally respond to every email and will get back to you
      soon.
    </KVText.TextLDark>
    <KVSpacer size="xl" />
    <KVButton.Solid
      dataLinkInfo={ctaLinkInfo(`${keys}.contactus_backHome_button`, "back to home")}
      href="/home"
      i18nKey={`${keys}.contactus_backHome_button`}
      size="large"
      width={{ base: "100%", md: "auto" }}
    >
      BACK TO HOME
    </KVButton.Solid>
  </KVConfirmation>
);
