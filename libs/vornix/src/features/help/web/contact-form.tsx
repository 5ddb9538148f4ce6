import { observer } from "mobx-react-lite";
import { KVForm } from "vornix/features/kv-form";
import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVDivider } from "vornix/widgets/kv/kv-divider";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";
import { StyledHtml } from "vornix/widgets/kv/styled-html";
import type { ContactUs } from "./contact-us";

const keys = "contactus_label_messages";
const privacyNotice = `${keys}.contactus_privacy_notice`;

const feedbackOptions = () =>
  t(
    `text.${keys}.contactus_feedback_options`,
    "Dine In Visit, Take Out, Gift Card, Question/Others",
  ).split(", ");

export const ContactForm = observer(function ContactForm({ store }: { store: ContactUs }) {
  const { contactUsModel: model } = store;
  const feedbackTitle = t(
    `text.${keys}.contactus_feedback_title`,
    "What type of feedback would you like to provide?",
  );
  return (
    <KVForm model={model} name="contact us">
      <KVContainer.FormGrid>
        <KVForm.TextInput
          i18nKey={`${keys}.contatus_firstName`}
          isRequired
          keyName="firstName"
          label="First Name"
        />
        <KVForm.TextInput
          i18nKey={`${keys}.contatus_lastName`}
          isRequired
          keyName="lastName"
          label="Last Name"
        />
        <KVForm.EmailInput
          i18nKey={`${keys}.contactus_email`}
          isRequired
          keyName="email"
          label="Email"
        />
        <KVForm.NumberInput
          i18nKey={`${keys}.contactus_phone`}
          isRequired
          keyName="phoneNumber"
          label="Phone"
        />
      </KVContainer.FormGrid>
      <KVDivider my={6} size={1} />
      <KVForm.Title isRequired>{feedbackTitle}</KVForm.Title>
      <KVSpacer size="md" />
      <KVForm.ChipSet chips={feedbackOptions()} keyName="feedbackType" label={feedbackTitle} />
      {model.feedbackType ? (
        <>
          <KVSpacer size="xl" />
          <KVForm.Title i18nKey={`text.${keys}.contactus_location_title`} isRequired>
            Select Location for better assistance
          </KVForm.Title>
          <KVSpacer size="md" />
          <KVForm.LocationInput
            ctaRB={`${keys}.location_card_cta`}
            i18nKey={`${keys}.select_location`}
            keyName="location"
            label="Select Location"
            titleRB={`${keys}.location_card_title`}
          />
          <KVSpacer size="xl" />
          <KVContainer.FormGrid>
            <KVForm.DateInput
              i18nKey={`${keys}.date_of_visit`}
              keyName="dateOfVisit"
              label="Date of Visit"
            />
            <KVForm.TimeInput
              i18nKey={`${keys}.time_of_visit`}
              keyName="timeOfVisit"
              label="Time of Visit"
            />
            <KVForm.NumberInput
              autoComplete="off"
              i18nKey={`${keys}.check_or_confirmation_number`}
              keyName="checkOrConfirmationNumber"
              label="Check or Confirmation Number"
            />
            <KVForm.TextInput
              i18nKey={`${keys}.servers_name`}
              keyName="serverName"
              label="Server's Name"
            />
          </KVContainer.FormGrid>
        </>
      ) : null}
      <KVDivider my={6} size={1} />
      <KVForm.Title i18nKey={`text.${keys}.contactus_comment_title`} isRequired>
        Your comment
      </KVForm.Title>
      <KVSpacer size="md" />
      <KVForm.TextArea
        i18nKey={`${keys}.comment`}
        keyName="comment"
        label="Type your message here.."
        maxLength={model.commentMaxLength}
      />
      <KVSpacer size="xs" />
      <KVContainer direction="horizontal" halign="space-between" space={4}>
        <Box flex={1}>
          {hasText(privacyNotice) && <StyledHtml html={t(privacyNotice)} variant="caption" />}
        </Box>
        {!model.errors.comment && (
          <KVText.Caption>
            {`${model.comment.length} of ${model.commentMaxLength} characters`}
          </KVText.Caption>
        )}
      </KVContainer>
    </KVForm>
  );
});
