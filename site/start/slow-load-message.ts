/** The message from `index.html`. Its animation keeps it hidden for 20 s each time it is added. */
const words = document.getElementById("late");

let waiting = 0;

/**
 * Shows a message with a reload button while a file loads slowly: browsers may wait for it for
 * minutes. Removes the message when no file is loading any more.
 */
export function withSlowLoadMessage<Work extends Promise<unknown>>(work: Work): Work {
  waiting += 1;
  if (words && !words.isConnected) document.body.append(words);
  const end = () => {
    waiting -= 1;
    if (!waiting) words?.remove();
  };
  work.then(end, end);
  return work;
}
