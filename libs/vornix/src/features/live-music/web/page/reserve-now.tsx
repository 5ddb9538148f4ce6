import { observer } from "mobx-react-lite";
import { KVButton } from "vornix/widgets/kv/kv-button";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVSpacer } from "vornix/widgets/kv/kv-spacer";
import { KVText } from "vornix/widgets/kv/kv-text";
import { useLiveMusic } from "../use-live-music";
import { capitals } from "./capitals";

/**
 * Invites the guest to reserve a table. In wide windows, the button is beside the heading, and both
 * are in capitals.
 */
export const ReserveNow = observer(function ReserveNow({ isWide }: { isWide?: boolean }) {
  const store = useLiveMusic();
  if (!store.liveMusicModel.reserveNowEnabled) return null;
  return (
    <KVContainer
      direction={isWide ? "horizontal" : "vertical"}
      halign="center"
      maxWidth="100%"
      valign="center"
    >
      <KVText.Heading1
        aria-level={2}
        flexShrink={1}
        i18nKey="text.live_music.reserve_now_text"
        textAlign="center"
        {...(isWide && capitals)}
      >
        READY FOR THESE VIBES?
      </KVText.Heading1>
      <KVSpacer orientation={isWide ? "vertical" : "horizontal"} size="lg" />
      <KVButton.Solid
        _text={isWide ? capitals : undefined}
        dataLinkInfo="reserve-now-cta"
        i18nKey="label.live_music.reserve_now_cta"
        onPress={() => store.handleReserveNow()}
        size="large"
      >
        RESERVE NOW
      </KVButton.Solid>
    </KVContainer>
  );
});
