import {
  BackgroundTaskResult,
  BackgroundTaskStatus,
  getStatusAsync,
  registerTaskAsync,
} from "expo-background-task";
import { defineTask } from "expo-task-manager";
import type { BackgroundFetch } from "../reporting";

const TASK_ID = "BACKGROUND_FETCH_TASK_ID";

export const backgroundFetch: BackgroundFetch = {
  async configure(minimumInterval, task) {
    defineTask(TASK_ID, async () => {
      await task();
      return BackgroundTaskResult.Success;
    });
    await registerTaskAsync(TASK_ID, { minimumInterval });
    return (await getStatusAsync()) === BackgroundTaskStatus.Available ? "available" : "restricted";
  },
};
