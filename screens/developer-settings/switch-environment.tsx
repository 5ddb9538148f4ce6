import { useEffect, useState } from "react";
import ApiServices from "vornix/api/api-services";
import { useStore } from "vornix/core/use-store";
import { SectionList } from "vornix/ui/elements/section-list";
import { Text } from "vornix/ui/elements/text";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { ENVIRONMENT_OVERRIDES } from "../../environment/environment-overrides";
import {
  chooseEnvironment,
  getEnvironmentOverrides,
} from "../../platform/start/environment-choice";
import { forgetGuest } from "./forget-guest";
import { Option } from "./option";

const sections = ENVIRONMENT_OVERRIDES.codes.map((code) => ({
  code,
  data: ENVIRONMENT_OVERRIDES.environments.map((name) => ({ code, name })),
}));

/** Chooses the brand and environment for the app's next start. Clears the local storage. */
export function SwitchEnvironment() {
  const { platformUtil } = useStore();
  const [isOpen, setOpen] = useState(false);
  const [current, setCurrent] = useState(() => ({
    conceptCode: ApiServices.Config.getConceptCode(),
    apiEndPoint: ApiServices.Config.getDefaultAPIPrefix(),
  }));
  useEffect(() => {
    void getEnvironmentOverrides(platformUtil).then((choice) => choice && setCurrent(choice));
  }, [platformUtil]);

  async function choose(code: string, name: string) {
    await forgetGuest(platformUtil);
    await platformUtil.clearLocalStorage();
    await chooseEnvironment(platformUtil, code, name);
    platformUtil.showAlert("Environment", "Please kill the App and re-launch to see changes.", [
      { text: "OK" },
    ]);
  }
  return (
    <>
      <Option
        onPress={() => setOpen(true)}
        subtitle={`${current.conceptCode} - ${current.apiEndPoint}`}
        title="Switch Environment"
      />
      <Actionsheet isOpen={isOpen} onClose={() => setOpen(false)}>
        <ActionsheetContent>
          <Text fontSize={18} fontWeight="700" my={2}>
            Envrionments
          </Text>
          <SectionList
            alignSelf="stretch"
            maxHeight="480px"
            keyExtractor={({ code, name }) => `${name}-${code}`}
            renderItem={({ item: { code, name } }) => (
              <Option onPress={() => void choose(code, name)} title={name} />
            )}
            renderSectionHeader={({ section }) => (
              <Text bg="white" fontWeight="700" px={5} py={2}>
                {section.code}
              </Text>
            )}
            sections={sections}
          />
        </ActionsheetContent>
      </Actionsheet>
    </>
  );
}
