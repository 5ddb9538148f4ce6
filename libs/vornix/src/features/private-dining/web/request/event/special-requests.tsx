import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { usePrivateDining } from "../../use-private-dining";
import { SwitchLine } from "../fields/switch-line";
import { TextLine } from "../fields/text-line";

/** The field for special requests. Switching it off clears the text. */
export const SpecialRequests = observer(function SpecialRequests(props: { onToggle: () => void }) {
  const { privateDiningModel: model } = usePrivateDining();
  const title = t(
    "label.private_dining.request_flow.event_details_form.specialRequests",
    "Any Special Requests",
  );
  return (
    <VStack space={2}>
      <SwitchLine
        isOn={model.splInstStatus}
        onChange={(isOn) => {
          props.onToggle();
          model.setSplInstStatus(isOn);
        }}
        text={title}
      />
      {model.splInstStatus ? (
        <TextLine
          id="special_request"
          minH="96px"
          multiline
          onChangeText={(typed) => model.setSpecialRequests(typed)}
          placeholder={t(
            "placeholder.private_dining.request_flow.event_details_form.specialRequests",
            "Ex. I’m celebrating a birthday, I would like to reserve part of the deck, etc.",
          )}
          py={3}
          title={title}
          value={model.specialRequests}
          variant="pd_request_eventDetails_SplRequest"
        />
      ) : null}
    </VStack>
  );
});
