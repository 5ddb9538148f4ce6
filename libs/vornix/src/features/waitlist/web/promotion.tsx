import { observer } from "mobx-react-lite";
import { useWaitlist } from "../use-waitlist";
import { WineWhileYouWait } from "../view/details/wine-while-you-wait";

/** The restaurant's promotion for guests with a long wait. */
export const Promotion = observer(function Promotion() {
  const { isWaitlistError, joinWaitlistModel: model } = useWaitlist();
  if (!model.showWWYWBanner || isWaitlistError) return null;
  return <WineWhileYouWait webAheadPromoMessage={model.webAheadPromoMessage} />;
});
