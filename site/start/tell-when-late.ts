/** Comes with the page. Each time it is put there, it stays out of sight for as long as guests wait willingly. */
const words = document.getElementById("late");

let waiting = 0;

/**
 * Browsers may wait for a file for ever. When one takes long, this tells the guest, who can then try
 * again; it goes by itself when the file has come after all.
 */
export function tellWhenLate<Work extends Promise<unknown>>(work: Work): Work {
  waiting += 1;
  if (words && !words.isConnected) document.body.append(words);
  const end = () => {
    waiting -= 1;
    if (!waiting) words?.remove();
  };
  work.then(end, end);
  return work;
}
