/** In plain letters, for when nothing of the code that draws the site is there. */
export function showPlainMessage(text: string) {
  const again = document.createElement("button");
  again.textContent = "Try again";
  again.onclick = () => location.reload();
  const message = document.createElement("p");
  message.append(text, " ", again);
  message.style.cssText = "font: 18px sans-serif; margin: 64px 16px; text-align: center";
  // The page's first picture would go on promising that more is coming.
  document.getElementById("root")?.replaceChildren(message);
  document.getElementById("late")?.remove();
}
