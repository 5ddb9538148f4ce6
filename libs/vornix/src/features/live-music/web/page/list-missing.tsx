import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVText } from "vornix/widgets/kv/kv-text";
import { TryAgain } from "vornix/widgets/small/try-again";
import { useLiveMusic } from "../use-live-music";

/**
 * Shown instead of the page if there are no restaurants with live music, or if they failed to load.
 */
export const ListMissing = observer(function ListMissing() {
  const store = useLiveMusic();
  return (
    <KVContainer alignSelf="center" maxWidth="480px" padding="lg" width="100%">
      {store.liveMusicModel.isListKnown ? (
        <KVText.Heading2 aria-level={1} textAlign="center">
          {t("text.live_music.no_restaurants", "There is no live music at the moment.")}
        </KVText.Heading2>
      ) : (
        <TryAgain
          onTryAgain={store.begin}
          text="Please try again in a moment."
          title="We can't show where live music plays"
        />
      )}
    </KVContainer>
  );
});
