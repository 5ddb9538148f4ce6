import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import type { BoxProps } from "vornix/ui/elements/box";
import { DesignToken } from "vornix/widgets/kv/design-token";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";
import { useLiveMusic } from "../use-live-music";
import { capitals } from "./capitals";

interface TalentBannerProps {
  width: BoxProps["width"];
  isWide?: boolean;
}

const ground = { mobile: "talent-section-bg-mobile", desktop: "talent-section-bg", alt: "" };

/** Invites musicians to play at the restaurants. */
export const TalentBanner = observer(function TalentBanner(props: TalentBannerProps) {
  const { width, isWide } = props;
  const store = useLiveMusic();
  if (!store.liveMusicModel.talentSectionEnabled) return null;
  const title = t("text.live_music.talent_selection_banner_title", "");
  return (
    <KVBackgroundContainer
      bgImage={ground}
      bgSize="stretch"
      color={DesignToken.color.DarkFill}
      maxWidth="100%"
      overflow="hidden"
      rounded="lg"
      width={width}
    >
      <KVContainer halign="center" padding="md">
        {title ? (
          <>
            <KVText.Heading2 textAlign="center">{title}</KVText.Heading2>
            <KVSpacer size="sm" />
          </>
        ) : null}
        <KVText.Title i18nKey="text.live_music.talent_selection_banner_msg" textAlign="center">
          Interested in Playing Live Music at Ulverdan?
        </KVText.Title>
        <KVSpacer size="lg" />
        <KVButton.Outline
          _text={isWide ? capitals : undefined}
          dataLinkInfo="apply-now-cta"
          i18nKey="label.live_music.talent_selection_apply_now_cta"
          onPress={() => store.handleTalentApplyNow()}
          size="large"
        >
          APPLY NOW
        </KVButton.Outline>
      </KVContainer>
    </KVBackgroundContainer>
  );
});
