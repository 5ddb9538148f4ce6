import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { DesignToken } from "vornix/widgets/kv/design-token";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";
import { ContactForm } from "./contact-form";
import { ctaLinkInfo } from "./cta-link-info";
import { NextStepPanel, OptionalText } from "./page-bands";
import { ContactUsHead } from "./page-heads";
import { useHelpPage } from "./use-help-page";

const keys = "text.contactus_label_messages";
const buttons = "contactus_label_messages.contactus";

export const ContactUs = observer(function ContactUs() {
  const store = useHelpPage("help contact-us");
  const { isLoggedIn, userProfile } = store.rootStore.user;
  // The account may load after the page.
  useEffect(() => {
    if (isLoggedIn && userProfile) store.setLoggedInUserDetails();
  }, [isLoggedIn, store, userProfile]);
  return (
    <KVBackgroundContainer color={DesignToken.color.WhiteFill}>
      <ContactUsHead />
      <KVContainer alignSelf="center" py={8} width={DesignToken.width.contained}>
        <OptionalText Words={KVText.Heading3} i18nKey={`${keys}.contactus_generic_message`} mb={6}>
          We are looking forward to hear from you
        </OptionalText>
        <ContactForm store={store} />
        <KVSpacer size="xl" />
        <KVContainer direction="horizontal" halign="right" space={4}>
          <KVButton.Outline
            dataLinkInfo={ctaLinkInfo(`${buttons}.back_button`, "back")}
            href="/help"
            i18nKey={`${buttons}.back_button`}
            size="large"
          >
            Back
          </KVButton.Outline>
          <KVButton.Solid
            dataLinkInfo={ctaLinkInfo(`${buttons}.submit_button`, "submit")}
            i18nKey={`${buttons}.submit_button`}
            onPress={store.submitContactUsForm}
            size="large"
          >
            Submit
          </KVButton.Solid>
        </KVContainer>
      </KVContainer>
      <NextStepPanel
        alt="FAQ Background"
        button="VIEW FAQs"
        buttonKey={`${keys}.faq_button`}
        href="/help/faqs"
        purpose="view faq's"
        title="Find out answers to all of our most popular questions"
        titleKey="contactus_label_messages.contactus_faq_message"
      >
        <OptionalText
          Words={KVText.Title}
          i18nKey={`${keys}.answer_to_question_text1`}
          mb={2}
          textAlign="center"
        />
      </NextStepPanel>
    </KVBackgroundContainer>
  );
});
