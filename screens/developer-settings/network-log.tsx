import { observer } from "mobx-react-lite";
import { FlatList } from "vornix/ui/elements/flat-list";
import { Text } from "vornix/ui/elements/text";
import { type LoggedRequest, requestLog } from "../../platform/start/request-log";
import { Option } from "./option";

/** The latest requests to the services, newest first. */
export const NetworkLog = observer(function NetworkLog() {
  return (
    <FlatList
      data={requestLog.requests.slice()}
      ListEmptyComponent={<Text p={5}>Nothing has been asked yet.</Text>}
      keyExtractor={({ startedAt, url }: LoggedRequest) => `${startedAt.getTime()} ${url}`}
      renderItem={({ item }) => <Entry request={item} />}
    />
  );
});

const Entry = observer(function Entry({ request }: { request: LoggedRequest }) {
  const { method, url, startedAt, status = "no answer", duration = "…" } = request;
  return (
    <Option
      subtitle={`${startedAt.toLocaleTimeString()} · ${status} · ${duration} ms`}
      title={`${method} ${url}`}
    />
  );
});
