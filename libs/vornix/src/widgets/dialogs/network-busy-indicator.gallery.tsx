/*
 * Gallery scenes of the busy indicator above a line of text, one for running work and one for a
 * failed network. `prepare` puts the store into the wanted state, and the indicator takes it from
 * there.
 */
import { runInAction } from "mobx";
import type { Root } from "vornix/core/root";
import { Text } from "vornix/ui/elements/text";
import { Stage } from "../../../../../gallery/stage";
import { NetworkBusyIndicator } from "./network-busy-indicator";

const Example = ({ prepare }: { prepare: (store: Root) => void }) => (
  <Stage isScreen prepare={prepare}>
    <Text m={4}>The screen beneath</Text>
    <NetworkBusyIndicator onNetworkRetry={() => {}} />
  </Stage>
);

export const Busy = () => (
  <Example
    prepare={(store) => {
      store.refreshInProgress = true;
    }}
  />
);

export const Failed = () => (
  <Example
    prepare={({ network }) =>
      runInAction(() => {
        // Changed inside a MobX action, unlike `refreshInProgress` above, which is assigned
        // directly.
        network.networkFailed = true;
      })
    }
  />
);
