/*
 * Shows the page of frequent questions: a heading band, an accordion of questions, a link to the
 * full list and a panel that leads to the contact form. Words are looked up by key, with defaults
 * in the code for when a brand has no text. The general message appears only if its key has a
 * text, and the email addresses only if the store's guest relations flag is on. `departments`
 * prepares those addresses on each render that shows them.
 */
import { observer } from "mobx-react-lite";
import { getEnvProps } from "vornix/foundation/environment";
import { hasText, t } from "vornix/foundation/texts";
import { DesignToken } from "vornix/widgets/kv/design-token";
import { KVAccordion } from "vornix/widgets/kv/kv-accordion";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVGuestRelationsSection } from "vornix/widgets/kv/kv-guest-relations-section";
import { KVInfo } from "vornix/widgets/kv/kv-info";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { ctaLinkInfo } from "./cta-link-info";
import { NextStepPanel } from "./page-bands";
import { FaqsHead } from "./page-heads";
import { useHelpPage } from "./use-help-page";

const keys = "text.contactus_label_messages";
/**
 * Used as the key of the button's words and, with `.link` added, as the key of its address, which
 * falls back to "/faqs".
 */
const viewAll = "text.contactus_label_viewall_faq_button";

/** The email addresses for people who aren't guests, such as suppliers. */
function departments() {
  const { EMPLOYMENT_EMAIL, REAL_ESTATE_EMAIL, SUPPLIERS_EMAIL } = getEnvProps();
  // The position in this list becomes the number in the text keys, so a new entry belongs at the
  // end. Numbering happens before the filter: if the second entry is dropped, the third still uses
  // `email_title3` and `email3`. An address missing from the environment becomes "", and the entry
  // then stays only if the text for its `email` key supplies one.
  return [
    { title: "REAL ESTATE - New Restaurant Development ", email: REAL_ESTATE_EMAIL },
    {
      title: "EMPLOYMENT - Questions or Assistance with Online Applications",
      email: EMPLOYMENT_EMAIL,
    },
    {
      title: "BEVERAGE SUPPLIERS - Submit New Alcohol Supplier Opportunities",
      email: SUPPLIERS_EMAIL,
    },
  ]
    .map(({ title, email = "" }, index) => ({
      title,
      titleRB: `${keys}.email_title${index + 1}`,
      email,
      emailRB: `${keys}.email${index + 1}`,
    }))
    .filter(({ email, emailRB }) => t(emailRB, email));
}

export const Faqs = observer(function Faqs() {
  // The flag is read while the observer renders, so the section appears or disappears when the app
  // attributes change.
  const { isGuestRelationEnable } = useHelpPage("help faqs");
  return (
    <KVBackgroundContainer color={DesignToken.color.WhiteFill}>
      <FaqsHead />
      <KVContainer alignSelf="center" py={8} width={DesignToken.width.contained}>
        {hasText(`${keys}.faq_generic_message`) && (
          <>
            <KVInfo i18nKey={`${keys}.faq_generic_message`} />
            <KVSpacer size="xl" />
          </>
        )}
        <KVAccordion
          icon={<BrandIcon alt="" height={20} iconName="cross" width={20} />}
          itemCount={10}
          summaryKey={`${keys}.faq_answer`}
          titleKey={`${keys}.faq_question`}
        />
        <KVSpacer size="xl" />
        <KVButton.Outline
          alignSelf="center"
          dataLinkInfo={ctaLinkInfo(viewAll, "view all faq's")}
          href={t(`${viewAll}.link`, "/faqs")}
          i18nKey={viewAll}
          size="large"
        >
          VIEW ALL FAQ’S
        </KVButton.Outline>
        {isGuestRelationEnable && (
          <>
            <KVSpacer size="3xl" />
            <KVGuestRelationsSection emailsData={departments()} />
          </>
        )}
      </KVContainer>
      <NextStepPanel
        alt="faq background"
        button="CONTACT US"
        buttonKey={`${keys}.contactus_button`}
        href="/help/contact-us"
        purpose="contact us"
        title="Can't find answers to your questions?"
        titleKey={`${keys}.answer_to_question_text`}
      />
    </KVBackgroundContainer>
  );
});
