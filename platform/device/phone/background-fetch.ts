import {
  BackgroundTaskResult,
  BackgroundTaskStatus,
  getStatusAsync,
  registerTaskAsync,
} from "expo-background-task";
import { defineTask } from "expo-task-manager";
import type { BackgroundFetch } from "../reporting";

const TASK_ID = "BACKGROUND_FETCH_TASK_ID";

let work = async () => {};

// Define the task while the module loads, because the system may wake the app to run it.
defineTask(TASK_ID, async () => {
  await work();
  return BackgroundTaskResult.Success;
});

export const backgroundFetch: BackgroundFetch = {
  async configure(minimumInterval, task) {
    work = task;
    await registerTaskAsync(TASK_ID, { minimumInterval });
    return (await getStatusAsync()) === BackgroundTaskStatus.Available ? "available" : "restricted";
  },
};
