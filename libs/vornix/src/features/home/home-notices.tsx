import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { NotifyAppUpdateModal } from "vornix/widgets/updates/notify-app-update-modal";
import { HomeScreenAlert } from "./banners/home-screen-alert";

export const HomeNotices = observer(function HomeNotices() {
  const { common, restaurant, user } = useStore();
  const sources = [restaurant?.detail, common.appAttributes];
  const alert = sources.find((source) => source?.appSystemAlertMessage);
  return (
    <>
      {alert?.appSystemAlertMessage && !user.isHomeScreenAlertClosed && (
        <HomeScreenAlert link={alert.appSystemAlertURL} message={alert.appSystemAlertMessage} />
      )}
      <NotifyAppUpdateModal />
    </>
  );
});
