import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";
import { PictureBanner } from "./picture-banner";

/** The banner that opens the brand's quality story. */
export const QualityStory = ({ onPress }: { onPress: () => void }) => (
  <PictureBanner
    fileName="quality-story-bg-img"
    label={
      <Text variant="qualityStoryCtaText">
        {t("text.joinwaitlist.quality.story.linktitle", "HOW WE DO IT")}
      </Text>
    }
    onPress={onPress}
    text={
      <Text variant="qualityStoryDescText">
        {t(
          "text.joinwaitlist.quality.story.linkdesc",
          "Ever wondered what makes our kitchen special?",
        )}
      </Text>
    }
    trackedAs="find out cta"
    variant="qualityStoryBtnCta"
  />
);
