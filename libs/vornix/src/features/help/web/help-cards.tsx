/*
 * Renders the cards of the help page that lead to the questions, the contact form and the
 * resources for team members. `HelpCards` picks the cards by three flags from its caller, and
 * `HelpCard` builds the icon, texts and button of one card from a single name. A card whose flag
 * is off isn't rendered at all, so with all three off the result is empty.
 */
import { observer } from "mobx-react-lite";
import type { IconName } from "vornix/assets/icon-names";
import { getEnvProps } from "vornix/foundation/environment";
import { t } from "vornix/foundation/texts";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { KVCard } from "vornix/widgets/kv/kv-card";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { ContactUs } from "./contact-us";
import { ctaLinkInfo } from "./cta-link-info";

interface HelpCardProps {
  /** The icon's name, which is also part of the text keys. */
  name: IconName;
  title: string;
  description: string;
  /**
   * The button's default words, which also name it in analytics when its key has no text.
   */
  button: string;
  href: string;
}

/**
 * Used for both height and width, which keeps the icon square on each screen size.
 */
const side = { base: "74px", lg: "120px" };

function HelpCard({ name, title, description, button, href }: HelpCardProps) {
  // The name "faq" gives the keys `card.contactus_label_messages.faq_title`, `faq_description` and
  // `faq_button` under the same prefix. Renaming an icon therefore also changes which texts the
  // card looks up.
  const key = `card.contactus_label_messages.${name}`;
  return (
    <KVCard flexShrink={1} p={{ base: 4, lg: 8 }} space={{ base: 4, lg: 6 }}>
      <BrandIcon alt="help-card" flexShrink={0} height={side} iconName={name} width={side} />
      <KVCard.Body width="100%">
        <KVText.Title aria-level={2} i18nKey={`${key}_title`} role="heading">
          {title}
        </KVText.Title>
        <KVSpacer size="xs" />
        <KVText.TextMDark
          flexGrow={1}
          i18nKey={`${key}_description`}
          textAlign={{ base: "left", lg: "center" }}
        >
          {description}
        </KVText.TextMDark>
        <KVSpacer size="md" />
        <KVButton.Solid
          dataLinkInfo={ctaLinkInfo(`${key}_button`, button)}
          href={href}
          i18nKey={`${key}_button`}
          size="small"
          width={{ base: "100%", lg: "auto" }}
        >
          {button}
        </KVButton.Solid>
      </KVCard.Body>
    </KVCard>
  );
}

export interface HelpCardsProps {
  /**
   * Asks for just the three flags, so that a plain object fits as well as the whole store.
   */
  sections: Pick<ContactUs, "isContactusEnable" | "isFaqsEnable" | "isTeamMembersEnable">;
}

/**
 * The flags are read here and not in the parent, so this component has to be the observer: when
 * the store is passed in, a changed flag renders the cards again.
 */
export const HelpCards = observer(function HelpCards({ sections }: HelpCardsProps) {
  // This address is the fallback for the link text, so a brand's own link wins over the one from
  // the environment. With neither, `href` is empty.
  const careers = getEnvProps().CAREERS_SITE_URL ?? "";
  return (
    <>
      {sections.isFaqsEnable && (
        <HelpCard
          button="VIEW FAQs"
          description="You'll find answers to our most popular questions here"
          href="/help/faqs"
          name="faq"
          title="FAQs"
        />
      )}
      {sections.isContactusEnable && (
        <HelpCard
          button="Contact Us"
          description="Please fill the details below so that we can assist you"
          href="/help/contact-us"
          name="contactus"
          title="Contact Us"
        />
      )}
      {sections.isTeamMembersEnable && (
        <HelpCard
          button="Team Members"
          description="Leads to a page with employment and team member resources"
          href={t("card.contactus_link.triage.teammembers_link", careers)}
          name="teammembers"
          title="Team Members"
        />
      )}
    </>
  );
});
