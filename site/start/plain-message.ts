/** Replaces the page with a message, without React or the theme. */
export function showPlainMessage(text: string) {
  const again = document.createElement("button");
  again.textContent = "Try again";
  again.onclick = () => location.reload();
  const message = document.createElement("p");
  message.append(text, " ", again);
  message.style.cssText = "font: 18px sans-serif; margin: 64px 16px; text-align: center";
  // Removes the prerendered HTML, which looks as if the page were still loading.
  document.getElementById("root")?.replaceChildren(message);
  document.getElementById("late")?.remove();
}
