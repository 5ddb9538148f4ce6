import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";
import { CardLayout } from "../card-layout";
import { CardTitle } from "../card-title";
import { CardButton } from "./card-button";

interface TakeSurveyProps {
  surveyAction?: () => void;
  /** The survey's URL. The web site uses it instead of `surveyAction`. */
  href?: string;
  buttonDisabled?: boolean;
}

export const TakeSurvey = ({ surveyAction, href, buttonDisabled }: TakeSurveyProps) => (
  <CardLayout p={4} space={4}>
    <CardTitle variant="confirmationSurveyHeader">{t("text.orderconf.survey.title")}</CardTitle>
    <Text mb={0} variant="confirmationSurveyText">
      {t("text.orderconf.survey.copy")}
    </Text>
    <CardButton
      buttonAction={surveyAction}
      buttonTitle="Take Survey"
      href={href}
      hrefAttrs={{ rel: "noopener", target: "_blank" }}
      isDisabled={buttonDisabled}
    />
  </CardLayout>
);
