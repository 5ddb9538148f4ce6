import { observer } from "mobx-react-lite";
import { useWaitlist } from "../use-waitlist";
import { WineWhileYouWait } from "../view/details/wine-while-you-wait";

/** What the restaurant offers to those who wait long, unless it takes nobody. */
export const Promotion = observer(function Promotion() {
  const { isWaitlistError, joinWaitlistModel: model } = useWaitlist();
  if (!model.showWWYWBanner || isWaitlistError) return null;
  return <WineWhileYouWait webAheadPromoMessage={model.webAheadPromoMessage} />;
});
