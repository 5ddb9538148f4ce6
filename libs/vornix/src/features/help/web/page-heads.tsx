/*
 * Defines the headings of the questions page and the contact page, and for each a shell that puts
 * a loading spinner below that heading. Page and shell can share one head, so its words and keys
 * are kept in a single place.
 */
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { HeadingBand } from "./page-bands";

const keys = "text.contactus_label_messages";

export const FaqsHead = () => (
  <HeadingBand
    alt="faq header background"
    description="You'll find answers to our most popular questions here"
    descriptionKey={`${keys}.faq_description`}
    title="FAQ’s"
    titleKey={`${keys}.faq_title`}
  />
);

export const ContactUsHead = () => (
  <HeadingBand
    alt="FAQ Header"
    description="Please provide the information below so we can follow up with you."
    descriptionKey={`${keys}.contactus_description`}
    title="Contact Us"
    titleKey={`${keys}.contactus_title`}
  />
);

export const FaqsShell = () => (
  <>
    <FaqsHead />
    <LoadingSpinner />
  </>
);
export const ContactUsShell = () => (
  <>
    <ContactUsHead />
    <LoadingSpinner />
  </>
);
