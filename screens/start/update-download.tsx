import { observer } from "mobx-react-lite";
import type { OTAModel } from "vornix/core/common/ota-model";
import { getEnvProps } from "vornix/foundation/environment";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Progress } from "vornix/ui/elements/progress";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalHeader } from "vornix/ui/overlay/modal-parts";
import type { Device } from "../../platform/device/device";
import { logFailure } from "../../platform/log-failure";

/** Downloads an over-the-air update. Allows a retry if it fails. */
export async function fetchUpdate(model: OTAModel, { system, updates }: UpdatingDevice) {
  const { ANDROID_CODE_PUSH_DEPLOYMENT_KEY, IOS_CODE_PUSH_DEPLOYMENT_KEY } = getEnvProps();
  const key =
    system.os === "android" ? ANDROID_CODE_PUSH_DEPLOYMENT_KEY : IOS_CODE_PUSH_DEPLOYMENT_KEY;
  model.shouldRetryCodePushUpdate = false;
  model.codePushProgress = { receivedBytes: 0, totalBytes: 0 };
  try {
    await updates.fetch(key ?? "", (progress) => {
      model.codePushProgress = progress;
    });
  } catch (failure) {
    logFailure("*** CODE-PUSH catch error=====>", failure);
    model.shouldRetryCodePushUpdate = true;
  }
}
type UpdatingDevice = Pick<Device, "system" | "updates">;

interface UpdateDownloadProps {
  model: OTAModel;
  isOpen: boolean;
  onRetry: () => void;
}

/** Shows the download's progress. Can't be closed, because the update is mandatory. */
export const UpdateDownload = observer(function UpdateDownload(props: UpdateDownloadProps) {
  const { model, isOpen, onRetry } = props;
  return (
    <Modal isOpen={isOpen}>
      <ModalContent>
        <ModalHeader>{t("text.app_update.dialog_title", "Update Available")}</ModalHeader>
        <ModalBody>
          {model.shouldRetryCodePushUpdate ? (
            <Button onPress={onRetry}>{t("button.app_update.retry", "Retry")}</Button>
          ) : (
            <Received {...model.codePushProgress} />
          )}
        </ModalBody>
      </ModalContent>
    </Modal>
  );
});

function Received({ receivedBytes, totalBytes }: OTAModel["codePushProgress"]) {
  if (!Number(totalBytes)) return <Spinner color="role.accent" size="sm" />;
  const percentage = Math.round((Number(receivedBytes) / Number(totalBytes)) * 100);
  return (
    <>
      <Text mb={2} textAlign="center">{`${percentage}%`}</Text>
      <Progress color="role.accent" value={percentage} />
    </>
  );
}
